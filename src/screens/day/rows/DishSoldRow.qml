import QtQuick
import Game

// A dish sold in a day, with how often, and how well the player can cook it by now.
Card {
    id: row

    required property var sold // a DishSoldItem
    property int counted: 0

    width: 420
    height: 132
    border.color: sold.bg

    Rectangle {
        x: 14
        anchors.verticalCenter: parent.verticalCenter
        width: 104
        height: 104
        radius: Theme.radiusSmall
        color: row.sold.bg
        Picture { objectName: "dishIcon"; anchors { fill: parent; margins: 8 } path: row.sold.dishIcon }
    }
    Column {
        x: 134
        width: parent.width - x - 16
        anchors.verticalCenter: parent.verticalCenter
        spacing: 2
        GameText {
            objectName: "dishName"
            width: parent.width
            tagged: row.sold.dishName
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 18
            font { pixelSize: Theme.textSmall; bold: true }
        }
        StarRow { objectName: "levels"; count: row.sold.level; size: 34 }
        GameText { objectName: "lb_count"; tagged: row.sold.lb_count; color: Theme.inkSoft; font.pixelSize: Theme.textTiny }
    }
    GameText {
        objectName: "anim_exp"
        anchors { right: parent.right; rightMargin: 18; bottom: parent.bottom; bottomMargin: 8 }
        tagged: "+" + row.counted
        color: row.sold.percentFg
        font { pixelSize: Theme.textLarge; bold: true }
    }
    Picture {
        objectName: "sp_levelup"
        visible: row.sold.levelUp
        anchors { right: parent.right; top: parent.top; margins: -12 }
        width: 64
        height: 64
        path: "Atlas/Common/ui_zan"
        NumberAnimation on scale { from: 0; to: 1; duration: 2 * Theme.calm; easing.type: Easing.OutBack }
    }
    NumberAnimation on counted { from: 0; to: row.sold.count; duration: 2 * Theme.calm }
}
