import QtQuick
import Game

// The player's foods, or cards, to take one along.
Item {
    id: bag

    required property InstanceDetailWrapper view

    anchors.fill: parent

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: Ui.text(bag.view.bagOfCards ? "instanceDetail_bagCards" : "instanceDetail_bagFood")
        closeMsg: "HideBagMsg"

        Item {
            width: parent.width
            height: Math.max(1, Math.min(3.2, Math.ceil(bag.view.bagItems.length / 4))) * 236 + 36
            ScrollArea {
                anchors.fill: parent
                Grid {
                    objectName: "bagItemsGrid"
                    columns: 4
                    spacing: 10
                    topPadding: 8
                    Repeater {
                        model: bag.view.bagItems
                        ChoiceTile {
                            required property var modelData
                            item: modelData
                            msg: "BagClickItemMsg"
                            selected: bag.view.markedItem === modelData.id
                        }
                    }
                }
            }
            GameText {
                objectName: "lb_emptyBag"
                visible: bag.view.bagItems.length === 0
                anchors.centerIn: parent
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                key: "instanceDetail_emptyBag"
                color: Theme.inkSoft
            }
        }
        GameText {
            objectName: "lb_itemEffect"
            width: parent.width
            height: 130
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            tagged: bag.view.itemEffect
        }
        MsgButton { anchors.horizontalCenter: parent.horizontalCenter; msg: "InstanceChooseItemMsg"; key: "instanceDetail_take"; available: bag.view.markedItem > 0; width: 460 }
    }
}
