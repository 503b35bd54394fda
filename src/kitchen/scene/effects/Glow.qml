import QtQuick
import Game

// The light behind something that would take what the finger holds.
Picture {
    id: glow

    property bool shown: false
    property bool strong: false

    anchors.centerIn: parent
    width: parent.width * 1.5
    height: parent.height * 1.5
    path: "Sprites/vfx/glow"
    tint: strong ? "#fff3a0" : "#ffd95e"
    visible: opacity > 0
    opacity: shown ? (strong ? 1 : 0.75) : 0
    scale: strong ? 1.2 : 1
    Behavior on opacity { NumberAnimation { duration: Theme.swift } }
    Behavior on scale { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }
}
