import QtQuick
import Game

// A piece of a wardrobe; a tap wears it.
BodyPartItemBase {
    id: piece

    implicitWidth: 200
    implicitHeight: 220
    scale: tap.pressed ? 0.95 : 1

    Card { anchors.fill: parent; selected: piece.selected }
    Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 24; width: 110; height: 110; path: piece.icon === "" ? "" : "Atlas/Common/" + piece.icon }
    GameText {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 12 }
        height: 70
        tagged: piece.itemName
        wrapMode: Text.Wrap
        horizontalAlignment: Text.AlignHCenter
        font.pixelSize: Theme.textTiny
    }
    Press { id: tap; msg: "SelectBodyPartMsg"; value: piece.itemId }
}
