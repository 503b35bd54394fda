import QtQuick
import Game

// A switch that only asks for a change: its owner sets `on`.
Item {
    id: toggle

    property bool on: false
    property string msg // sent with the wanted state
    signal toggled(bool wanted)

    objectName: msg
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
    Press { msg: toggle.msg; value: !toggle.on; onTapped: toggle.toggled(!toggle.on) }
}
