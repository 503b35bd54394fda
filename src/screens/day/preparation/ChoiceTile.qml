import QtQuick
import Game

// Something that can be chosen from a list: an item of the bag, a dish, an appliance.
Card {
    id: tile

    required property var item // {id, icon, name}, and a count where there are several
    required property string msg // sent with the id

    objectName: "item_" + item.id
    width: 184
    height: 226
    scale: tap.pressed ? 0.94 : 1
    Behavior on scale { NumberAnimation { duration: Theme.quick } }

    Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 16; width: 116; height: 116; path: tile.item.icon }
    GameText {
        x: 8
        y: 136
        width: parent.width - 16
        height: 80
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        maximumLineCount: 2
        fontSizeMode: Text.Fit
        minimumPixelSize: 18
        tagged: tile.item.name
        font { pixelSize: Theme.textTiny; bold: true }
    }
    Badge { anchors { right: parent.right; top: parent.top; margins: -4 } count: tile.item.count ?? 0 }
    Press { id: tap; msg: tile.msg; value: tile.item.id }
}
