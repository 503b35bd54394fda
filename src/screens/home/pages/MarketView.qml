import QtQuick
import Game

// The market street.
PageSheet {
    id: page

    caption: "mf_tab1"

    GameText {
        width: parent.width
        key: "home_marketSoon"
        wrapMode: Text.Wrap
        horizontalAlignment: Text.AlignHCenter
    }
    Grid {
        columns: 2
        spacing: Theme.gap
        Repeater {
            model: ["ingredientShop", "bookStore", "grocery", "bank"]
            Card {
                id: stall
                required property string modelData
                width: (page.sheetWidth - Theme.gap) / 2
                height: 330
                Row { // awning
                    id: awning
                    x: 22
                    Repeater {
                        model: 7
                        Rectangle { required property int index; width: (stall.width - 2 * awning.x) / 7; height: 70; radius: 18; color: index % 2 ? Theme.paperShade : Theme.secondary }
                    }
                }
                Picture {
                    anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 88 }
                    width: 160
                    height: 160
                    path: "Atlas/Common/icon_shop_" + (stall.modelData === "ingredientShop" ? "ingredient" : stall.modelData)
                }
                GameText { key: "market_" + stall.modelData; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 20 } font { pixelSize: Theme.text; bold: true } }
                Press { onTapped: GuiMsg.send("ClickMarketMsg") }
            }
        }
    }
}
