import QtQuick
import Game

// A slider from 0 to 1.
Item {
    id: slider

    property real value: 0
    signal moved(real value)

    implicitWidth: 480
    implicitHeight: Theme.touch

    ProgressBar {
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width
        height: 34
        value: slider.value
        tint: Theme.primary
    }
    Rectangle {
        x: slider.value * (slider.width - width)
        anchors.verticalCenter: parent.verticalCenter
        width: 76
        height: 76
        radius: 38
        color: Theme.card
        border { width: 7; color: Theme.primary }
        scale: area.pressed ? 1.12 : 1
        Behavior on scale { NumberAnimation { duration: Theme.quick } }
    }
    MouseArea {
        id: area
        anchors.fill: parent
        preventStealing: true
        function follow(x) { slider.moved(Math.max(0, Math.min(1, (x - 38) / (slider.width - 76)))) }
        onPressed: (mouse) => follow(mouse.x)
        onPositionChanged: (mouse) => follow(mouse.x)
    }
}
