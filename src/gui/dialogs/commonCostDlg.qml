import QtQuick
import Game

// A question about a purchase, with its price.
DialogSheet {
    id: dialog

    property int coin
    property int mana

    Rectangle {
        anchors.horizontalCenter: parent.horizontalCenter
        width: prices.width + 100
        height: Theme.touch
        radius: height / 2
        color: Theme.paperShade
        Row {
            id: prices
            anchors.centerIn: parent
            spacing: Theme.margin
            PriceTag { objectName: "lb_coin"; coins: dialog.coin; size: Theme.textLarge }
            PriceTag { objectName: "lb_mana"; diamonds: dialog.mana; size: Theme.textLarge }
        }
    }
    Choice { of: dialog }
}
