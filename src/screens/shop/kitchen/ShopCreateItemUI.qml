import QtQuick
import Game

ShopCreateItemWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        width: 1000
        caption: Ui.text("shopPage_makeDish")
        closeMsg: "BtnCloseShopCreateItemMsg"
        tint: Theme.secondary

        GameText {
            width: parent.width
            height: 110
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            fontSizeMode: Text.Fit
            minimumPixelSize: Theme.textTiny
            key: "shopPage_makeDishText"
            color: Theme.inkSoft
        }
        ItemList {
            objectName: "priceListGrid"
            width: parent.width
            height: Math.min(implicitHeight, view.height - 560)
            groups: view.menu
            row: PriceRow { msg: "ShopTry2CreateItem"; toggleMsg: msg }
        }
    }
}
