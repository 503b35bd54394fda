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
            Price { objectName: "lb_coin"; icon: "Atlas/Custom/coin"; amount: dialog.coin }
            Price { objectName: "lb_mana"; icon: "Atlas/Custom/icon_magic"; amount: dialog.mana }
        }
    }
    Choice { of: dialog }
}
