import QtQuick
import Game

// A dish of a menu with its price.
TapCard {
    id: row

    property var entry // a PriceRow

    value: entry?.id
    objectName: entry?.object || "dish_" + value
    tappable: msg !== ""
    implicitWidth: 780
    implicitHeight: 112

    Picture { x: 16; anchors.verticalCenter: parent.verticalCenter; width: 88; height: 88; path: row.entry?.icon ?? ""; opacity: row.entry?.dim ? 0.45 : 1 }
    Column {
        anchors { left: parent.left; leftMargin: 122; right: price.left; rightMargin: 14; verticalCenter: parent.verticalCenter }
        GameText { width: parent.width; tagged: row.entry?.name ?? ""; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 20; font.bold: true }
        GameText { visible: text !== ""; width: parent.width; tagged: row.entry?.note ?? ""; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 18; color: Theme.inkSoft; font.pixelSize: Theme.textTiny }
    }
    GameText {
        id: price
        anchors { right: coin.left; rightMargin: 10 }
        height: parent.height
        tagged: row.entry?.price ?? ""
        font { pixelSize: Theme.textLarge; bold: true }
    }
    Picture { id: coin; anchors { right: parent.right; rightMargin: 24; verticalCenter: parent.verticalCenter } width: 48; height: 48; path: "Atlas/Common/coin" }
}
