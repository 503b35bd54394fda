import QtQuick
import Game

// One part of a look between its two arrows.
Rectangle {
    id: picker

    required property var part // {msg, text}

    height: 108
    radius: height / 2
    color: Theme.paperShade

    component Arrow: SoftButton {
        property int step
        objectName: picker.part.msg + (step > 0 ? "+" : "-")
        width: 124
        height: 108
        kind: "secondary"
        text: step > 0 ? "▶" : "◀"
        msg: picker.part.msg
        value: step
    }
    Arrow { step: -1 }
    GameText {
        objectName: picker.part.msg
        anchors.centerIn: parent
        tagged: picker.part.text
        font { pixelSize: Theme.text; bold: true }
    }
    Arrow { step: 1; anchors.right: parent.right }
}
