import QtQuick
import Game

// A glint that sweeps across its parent every few seconds. `times`: how often, below 0 without end.
Item {
    id: shine

    property int times: -1
    property int interval: 3000

    anchors.fill: parent
    clip: true
    visible: times !== 0

    Rectangle {
        id: glint
        property real way: 0 // from beyond one side to beyond the other, however large the parent grows
        width: shine.height * 0.45
        height: shine.height * 2.2
        y: -shine.height * 0.6
        x: way * (shine.width + 3 * width) - 2 * width
        rotation: 24
        gradient: Gradient {
            orientation: Gradient.Horizontal
            GradientStop { position: 0; color: "#00ffffff" }
            GradientStop { position: 0.5; color: "#88ffffff" }
            GradientStop { position: 1; color: "#00ffffff" }
        }
    }
    SequentialAnimation {
        running: shine.visible
        loops: shine.times < 0 ? Animation.Infinite : shine.times
        NumberAnimation { target: glint; property: "way"; from: 0; to: 1; duration: 500 }
        PauseAnimation { duration: shine.interval }
    }
}
