import QtQuick
import Game

// A word across the top of a card.
Rectangle {
    id: banner

    property string text
    property color tint: Theme.good

    visible: text !== ""
    anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -8 }
    width: Math.min(word.implicitWidth + 28, parent.width - 8)
    height: 40
    radius: 12
    color: tint
    border { width: 3; color: Theme.card }
    GameText {
        id: word
        anchors { fill: parent; leftMargin: 8; rightMargin: 8 }
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 14
        tagged: banner.text
        color: Theme.lettersOn(banner.tint)
        font { pixelSize: Theme.textTiny; bold: true }
    }
}
