import QtQuick
import Game

// What the player can cook here with what it takes, and what is sold.
Item {
    id: part

    required property ShopKitchenWrapper kitchen
    property int tab: 0

    TabStrip {
        id: tabs
        width: parent.width - (book.visible ? book.width + 16 : 0)
        current: part.tab
        tabs: [{ text: Ui.text("kitchen_myDishes"), name: "tab_dishes" }, { text: Ui.text("battle_menu") + " " + part.kitchen.sold, name: "tab_menu" }]
        onSelected: (index) => part.tab = index
    }
    IconButton { id: book; visible: part.kitchen.hasCookbook; anchors.right: parent.right; y: -16; scale: 0.86; msg: "ViewLearnedDishesMsg"; icon: "Atlas/Common/icon_item_recipe" }

    Item {
        anchors { fill: parent; topMargin: tabs.height + 18 }
        visible: part.tab === 0
        ItemList {
            id: dishes
            objectName: "availableDishGrid"
            width: parent.width
            height: parent.height - (needs.visible ? needs.height + 10 : 0)
            topMargin: 12
            rows: part.kitchen.dishes
            columns: 5
            row: ItemTile {
                msg: "ClickAvailableDishMsg"
                dim: false
                ribbonTint: entry.dim ? Theme.warn : Theme.good
                selected: part.kitchen.dish === entry.id
            }
        }
        Card { // what the chosen one takes
            id: needs
            visible: part.kitchen.dish !== 0
            anchors.bottom: parent.bottom
            width: parent.width
            height: 226
            color: Theme.cardMarked
            ScrollArea {
                anchors { fill: parent; margins: 12 }
                sideways: true
                Row {
                    spacing: 12
                    topPadding: 8
                    leftPadding: 4
                    Repeater {
                        model: part.kitchen.needs.length
                        TapCard {
                            id: need
                            required property int index
                            readonly property var entry: part.kitchen.needs[index]
                            objectName: entry?.object ?? ""
                            msg: "FindInKitchenMsg"
                            value: entry?.id
                            width: 156
                            height: 188
                            border.color: entry?.mark === "!" ? Theme.danger : Theme.line
                            Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 10; width: 96; height: 96; path: need.entry?.icon ?? "" }
                            GameText { x: 6; y: 108; width: parent.width - 12; height: need.entry?.note ? 40 : 72; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; fontSizeMode: Text.Fit; minimumPixelSize: 15; tagged: need.entry?.name ?? ""; font { pixelSize: Theme.textTiny; bold: true } }
                            GameText { x: 6; y: 148; width: parent.width - 12; height: 34; horizontalAlignment: Text.AlignHCenter; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 15; tagged: need.entry?.note ?? ""; color: Theme.danger; font { pixelSize: Theme.textTiny; bold: true } }
                            Mark { text: need.entry?.mark ?? ""; anchors.margins: -4; scale: 0.8 }
                        }
                    }
                }
            }
        }
    }
    Item {
        anchors { fill: parent; topMargin: tabs.height + 18 }
        visible: part.tab === 1
        ItemList {
            objectName: "priceListGrid"
            width: parent.width
            height: parent.height - foot.height - 12
            groups: part.kitchen.menu
            row: PriceRow { toggleMsg: "GetOffMenuMsg" }
        }
        Row {
            id: foot
            anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
            spacing: Theme.gap
            MsgButton { msg: "ShopSwitchMenuMsg"; key: part.kitchen.showsAll ? "battle_menu" : "kitchen_allDishes"; kind: "secondary"; fontSize: Theme.textSmall; width: 400 }
            MsgButton { visible: part.kitchen.hasPaused && !part.kitchen.showsAll; msg: "ClearOffMenuDataMsg"; key: "kitchen_sellAll"; fontSize: Theme.textSmall; width: 400 }
        }
    }
}
