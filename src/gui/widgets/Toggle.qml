import QtQuick
import Game

// A switch; it only asks, its owner turns `on`.
Item {
    id: toggle

    property bool on: false
    signal toggled(bool wanted)

    implicitWidth: 168
    implicitHeight: 96

    Rectangle {
        anchors.centerIn: parent
        width: 156
        height: 80
        radius: 40
        color: toggle.on ? Theme.good : Theme.locked
        border { width: 5; color: Qt.darker(color, 1.15) }
        Behavior on color { ColorAnimation { duration: Theme.swift } }
        Rectangle {
            x: toggle.on ? parent.width - width - 8 : 8
            anchors.verticalCenter: parent.verticalCenter
            width: 64
            height: 64
            radius: 32
            color: Theme.card
            border { width: 3; color: "#22000000" }
            Behavior on x { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }
        }
    }
    Press {
        onTapped: {
            Ui.playSound("snd_click")
            toggle.toggled(!toggle.on)
        }
    }
}
