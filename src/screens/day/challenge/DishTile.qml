import QtQuick
import Game

// A dish by picture and name, with a remark below.
Card {
    id: tile

    required property var dish // {icon, name}
    property string remark

    width: 216
    height: remark === "" ? 230 : 270
    Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 14; width: 124; height: 124; path: tile.dish.icon }
    GameText {
        x: 8
        y: 142
        width: parent.width - 16
        height: 76
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        fontSizeMode: Text.Fit
        minimumPixelSize: 20
        tagged: tile.dish.name
        font { pixelSize: Theme.textSmall; bold: true }
    }
    GameText { y: 220; width: parent.width; horizontalAlignment: Text.AlignHCenter; tagged: tile.remark; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
}
