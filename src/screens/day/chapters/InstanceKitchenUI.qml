import QtQuick
import Game

InstanceKitchenWrapper {
    id: view

    Blocker {}
    Item { objectName: "TopArea"; width: parent.width; height: 150 }
    Sheet {
        anchors.centerIn: parent
        width: 980
        caption: Ui.text("chapters_dishes")
        closeMsg: "BtnCloseInstanceKitchenMsg"

        ScrollArea {
            width: parent.width
            height: 560
            Grid {
                objectName: "priceGrid"
                columns: 4
                spacing: 12
                Repeater { model: view.prices; ItemTile { required property var modelData; width: 202; entry: modelData } }
            }
        }
        Item { width: 1; height: Theme.margin }
        ScrollArea {
            width: parent.width
            height: 620
            Grid {
                objectName: "kitchenItemGrid"
                columns: 4
                spacing: 12
                Repeater {
                    model: view.kitchenItems
                    ItemTile {
                        required property var modelData
                        required property int index
                        width: 202
                        entry: modelData
                        tappable: true
                        onTapped: view.Upgrade(index)
                    }
                }
            }
        }
    }
}
