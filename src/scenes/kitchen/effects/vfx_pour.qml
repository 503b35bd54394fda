import QtQuick
import Game

// An ingredient on its way from where it was taken to the appliance that gets it, where it splashes.
Item {
    id: pour

    property string picture
    property point from
    property point to
    property int time

    property real way: 0
    property real splash: 0

    z: 890

    Picture {
        visible: pour.way < 1
        path: pour.picture
        width: 110
        height: width
        scale: 1 - 0.4 * pour.way
        x: pour.from.x + (pour.to.x - pour.from.x) * pour.way - width / 2
        y: pour.from.y + (pour.to.y - pour.from.y) * pour.way - 130 * Math.sin(Math.PI * pour.way) - height / 2
        rotation: 200 * pour.way
    }
    Repeater {
        model: pour.splash > 0 ? 6 : 0
        Picture {
            required property int index
            path: "Sprites/vfx/glow"
            width: 26 - index % 3 * 5
            height: width
            x: pour.to.x + (index - 2.5) * 30 * pour.splash - width / 2
            y: pour.to.y - 30 - 50 * Math.sin(Math.PI * pour.splash) * (1 + index % 2) - height / 2
            opacity: 1 - pour.splash
        }
    }
    SequentialAnimation {
        running: true
        NumberAnimation { target: pour; property: "way"; to: 1; duration: pour.time; easing.type: Easing.InQuad }
        NumberAnimation { target: pour; property: "splash"; to: 1; duration: 300; easing.type: Easing.OutQuad }
    }
    DestoryAfterTime { duration: 1 }
}
