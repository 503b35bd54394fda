import QtQuick
import Game

// The three save slots.
Item {
    id: list

    required property LoginFrameWrapper view

    Blocker {}
    Sheet {
        objectName: "slotGroup"
        anchors.centerIn: parent
        width: 980
        caption: Ui.text("login_slots")
        closeMsg: "LoginHideChooseSlotMsg"
        Column {
            width: parent.width
            spacing: Theme.gap + 6
            Repeater {
                model: 3
                SlotCard { width: parent.width; slot: index + 1; view: list.view }
            }
            EffectForPartShownByOrder { ceilTweenType: EffectForPartShownByOrder.ScaleIn }
        }
    }
}
