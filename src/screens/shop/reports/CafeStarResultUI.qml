import QtQuick
import Game

CafeStarResultWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        width: 1000
        caption: Ui.text("ranking_caption")
        tint: Theme.rose

        ItemList {
            id: list
            objectName: "resultGrid"
            width: parent.width
            height: Math.min(implicitHeight, view.height - 640)
            groups: view.cafes
            row: ShopRow { implicitHeight: 224 }
        }
        Item { width: 1; height: 24 }
        GameText { width: parent.width; height: 90; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; fontSizeMode: Text.Fit; minimumPixelSize: 18; key: "shop_starRule"; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
        Item { width: 1; height: 16 }
        MsgButton { anchors.horizontalCenter: parent.horizontalCenter; msg: "BtnCloseMsg"; key: "confirm"; width: 460 }
    }
}
