import QtQuick
import Game

// One dish of an order: its picture, its name and whether it wants sauce.
Item {
    id: slot

    required property var dish // {icon, name, sauced}

    Picture {
        id: icon
        anchors { top: parent.top; topMargin: -12; horizontalCenter: parent.horizontalCenter }
        width: Math.min(parent.width + 16, parent.height + 8) // its canvas has a margin, where the name goes
        height: width
        path: slot.dish.icon
    }
    Picture {
        visible: slot.dish.sauced
        anchors { right: icon.right; bottom: icon.bottom }
        width: 42
        height: 42
        path: "Atlas/Common/icon_sauce"
    }
    GameText {
        id: name
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        width: parent.width - 4
        height: 26
        tagged: slot.dish.name
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 12
        style: Text.Outline
        styleColor: Theme.card
        font { pixelSize: 22; bold: true }
    }
}
