import QtQuick
import Game

// A burst of stars from one point.
Item {
    Repeater {
        model: 14
        Picture {
            required property int index
            readonly property real angle: index * 2 * Math.PI / 14
            property real way: 0
            path: "Atlas/Common/star"
            width: 34 + index % 3 * 14
            height: width
            x: Math.cos(angle) * way * (150 + index % 4 * 30) - width / 2
            y: Math.sin(angle) * way * (150 + index % 4 * 30) - height / 2
            opacity: 2 - 2 * way
            rotation: way * 200
            NumberAnimation on way { from: 0; to: 1; duration: 700; easing.type: Easing.OutCubic }
        }
    }
    Rectangle {
        id: flash
        anchors.centerIn: parent
        width: 260
        height: 260
        radius: 130
        color: "#ccfff2c0"
        ParallelAnimation {
            running: true
            NumberAnimation {
                target: flash
                property: "scale"
                from: 0.2
                to: 1.3
                duration: 350
                easing.type: Easing.OutCubic
            }
            NumberAnimation { target: flash; property: "opacity"; from: 1; to: 0; duration: 350 }
        }
    }
}
