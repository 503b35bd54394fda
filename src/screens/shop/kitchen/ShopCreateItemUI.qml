import QtQuick
import Game

ShopCreateItemWrapper {
    id: view

    ChooserSheet {
        caption: Ui.text("shopPage_makeDish")
        tint: Theme.secondary
        closeMsg: "BtnCloseShopCreateItemMsg"
        items: view.dishes
        tileMsg: "ShopTry2CreateItem" // a tap makes one
        hint: Ui.text("shopPage_makeDishText")
    }
}
