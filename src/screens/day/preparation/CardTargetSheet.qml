import QtQuick
import Game

// The dish or appliance that a card is for.
Item {
    id: targets

    required property InstanceDetailWrapper view

    anchors.fill: parent

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: targets.view.cardTargetCaption
        closeMsg: "CancelCardTargetMsg"
        tint: Theme.secondary

        ScrollArea {
            width: parent.width
            height: Math.max(1, Math.min(3.2, Math.ceil(targets.view.cardTargets.length / 4))) * 236 + 36
            Grid {
                objectName: "cardTargetGrid"
                columns: 4
                spacing: 10
                topPadding: 8
                Repeater {
                    model: targets.view.cardTargets
                    ChoiceTile {
                        required property var modelData
                        required property int index
                        objectName: "dish_" + index
                        item: modelData
                        msg: "ClickCardItemMsg"
                        selected: targets.view.markedTarget === modelData.id
                    }
                }
            }
        }
        Item { width: 1; height: Theme.margin }
        MsgButton { anchors.horizontalCenter: parent.horizontalCenter; msg: "ChooseCardTargetMsg"; key: "instanceDetail_take"; available: targets.view.markedTarget > 0; width: 460 }
    }
}
