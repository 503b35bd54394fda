import QtQuick
import Game

// An ingredient that the day has used up, and how much of it.
Column {
    id: row

    required property var used // an IngredientUsedItem

    width: 150
    Picture { objectName: "ingredientSprite"; anchors.horizontalCenter: parent.horizontalCenter; width: 100; height: 100; path: row.used.ingredientSprite }
    GameText {
        objectName: "ingredientName"
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        elide: Text.ElideRight
        tagged: row.used.ingredientName
        font.pixelSize: Theme.textTiny
    }
    GameText { objectName: "ingredientCount"; anchors.horizontalCenter: parent.horizontalCenter; tagged: row.used.ingredientCount; font { pixelSize: Theme.textSmall; bold: true } }
}
