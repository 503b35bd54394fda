import QtQuick
import Game

// The market street.
PageSheet {
    id: page

    caption: "mf_tab1"

    component Stall: Item {
        id: stall

        property string name
        property string icon
        property color tint

        Rectangle { // what stands in the shade
            anchors { fill: parent; leftMargin: 20; rightMargin: 20; topMargin: 50; bottomMargin: 30 }
            gradient: Gradient {
                GradientStop { position: 0; color: Qt.darker(Theme.paperShade, 1.25) }
                GradientStop { position: 0.5; color: Theme.paperShade }
            }
            Repeater {
                model: 2
                Rectangle { required property int index; x: index * (parent.width - width); width: 16; height: parent.height; color: Theme.wood }
            }
        }
        Picture {
            id: ware
            anchors { horizontalCenter: parent.horizontalCenter; bottom: counter.top; bottomMargin: -14 }
            width: Math.min(stall.width - 110, stall.height - 300)
            height: width
            path: stall.icon
            transformOrigin: Item.Bottom
            scale: tap.pressed ? 1.12 : 1
            Behavior on scale { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }
        }
        Rectangle {
            id: counter
            anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
            height: 124
            radius: Theme.radiusSmall
            color: Theme.wood
            SoftShadow { radius: parent.radius }
            Rectangle { width: parent.width; height: 30; radius: parent.radius; color: Qt.lighter(Theme.wood, 1.25) }
            GameText {
                anchors { fill: parent; topMargin: 30; leftMargin: 12; rightMargin: 12 }
                horizontalAlignment: Text.AlignHCenter
                fontSizeMode: Text.HorizontalFit
                key: stall.name
                color: Theme.inkOnColor
                style: Text.Raised
                styleColor: Theme.woodDark
                font { pixelSize: Theme.textLarge; bold: true }
            }
        }
        Row { // awning
            id: awning
            Repeater {
                model: 8
                Item {
                    id: stripe
                    required property int index
                    width: stall.width / 8
                    height: 116
                    clip: true
                    Rectangle { y: -40; width: parent.width; height: parent.height + 40; radius: width / 2; color: stripe.index % 2 ? Theme.card : stall.tint }
                    Rectangle { width: parent.width; height: 14; color: Qt.darker(stall.tint, 1.2) }
                }
            }
        }
        Press { id: tap; msg: "ClickMarketMsg" }
    }

    GameText {
        id: notice
        width: parent.width
        height: 70
        key: "home_marketSoon"
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        color: Theme.inkSoft
    }
    Grid {
        columns: 2
        spacing: 30
        Repeater {
            model: [["ingredient", Theme.good], ["bookStore", Theme.sky], ["grocery", Theme.primary], ["bank", Theme.secondary]]
            Stall {
                required property var modelData
                width: (page.sheetWidth - 30) / 2
                height: (page.sheetHeight - notice.height - Theme.gap - 30) / 2
                name: "market_" + modelData[0].replace("ingredient", "ingredientShop")
                icon: "Atlas/Common/icon_shop_" + modelData[0]
                tint: modelData[1]
            }
        }
    }
}
