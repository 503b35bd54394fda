import QtQuick
import Game

// One dish of an order: its picture, its name and whether it wants sauce.
Item {
    id: slot

    required property var dish // {icon, name, sauced}
    readonly property real line: Math.max(26, Math.min(38, height * 0.15))

    Picture {
        id: icon
        anchors { bottom: name.top; bottomMargin: -10; horizontalCenter: parent.horizontalCenter }
        width: Math.min(parent.width + 20, 1.12 * (parent.height - slot.line) + 26)
        height: width
        path: slot.dish.icon
    }
    Picture {
        visible: slot.dish.sauced
        anchors { right: icon.right; bottom: icon.bottom }
        width: icon.width * 0.36
        height: width
        path: "Atlas/Common/icon_sauce"
    }
    GameText {
        id: name
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        width: parent.width - 18 // apart from the next one, and clear of the face below
        height: slot.line
        tagged: slot.dish.name
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 12
        style: Text.Outline
        styleColor: Theme.card
        font { pixelSize: slot.line * 0.85; bold: true }
    }
}
