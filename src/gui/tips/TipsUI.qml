import QtQuick
import Game

TipsWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: Ui.text("sys_hint")
        closeMsg: "CloseTipsMsg"
        tint: Theme.secondary

        Card {
            width: parent.width
            height: 520
            CookingPot { anchors.horizontalCenter: parent.horizontalCenter; y: 26; width: 190; height: 190 }
            GameText {
                id: tip
                objectName: "lb_tips"
                anchors { fill: parent; margins: Theme.margin; topMargin: 220 }
                tagged: view.tip
                wrapMode: Text.Wrap
                lineHeight: 1.2
                horizontalAlignment: Text.AlignHCenter
                font.pixelSize: Theme.textLarge
                onTextChanged: turned.restart()
                NumberAnimation { id: turned; target: tip; property: "opacity"; from: 0; to: 1; duration: Theme.calm }
            }
        }
        Item { width: 1; height: Theme.margin }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: Theme.margin
            MsgButton { msg: "PrevTipMsg"; text: "◀"; kind: "secondary"; width: 190 }
            GameText { width: 220; height: 116; tagged: view.page; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.textLarge }
            MsgButton { msg: "NextTipMsg"; text: "▶"; kind: "secondary"; width: 190 }
        }
    }
}
