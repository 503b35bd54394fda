import QtQuick
import Game

// A question with two ways to say yes: for an advert, or for diamonds.
DialogSheet {
    id: dialog

    property string confirm2

    SoftButton {
        objectName: "btn_confirm"
        width: parent.width
        icon: "Atlas/Common/icon_adv"
        text: dialog.confirm
        goesOn: true
        onTapped: dialog.OnConfirm()
    }
    SoftButton {
        objectName: "btn_confirm2"
        width: parent.width
        kind: "secondary"
        icon: "Atlas/Custom/icon_magic"
        text: dialog.confirm2
        onTapped: dialog.OnConfirm2()
    }
    SoftButton {
        objectName: "btn_cancel"
        width: parent.width
        kind: "quiet"
        text: dialog.cancel
        goesBack: true
        onTapped: dialog.OnCancel()
    }
}
