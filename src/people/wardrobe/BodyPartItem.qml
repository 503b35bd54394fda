import QtQuick
import Game

// A piece of a wardrobe; a tap wears it.
BodyPartItemBase {
    id: piece

    implicitWidth: 200
    implicitHeight: tile.implicitHeight

    ItemTile {
        id: tile
        anchors.fill: parent
        objectName: piece.objectName
        icon: piece.icon === "" ? "" : "Atlas/Common/" + piece.icon
        name: piece.itemName
        selected: piece.selected
        msg: "SelectBodyPartMsg"
        value: piece.itemId
    }
}
