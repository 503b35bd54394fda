import QtQuick
import Game

MsgBoxFrameWrapper {
    id: view

    z: 95 // over every screen

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: Ui.text("sys_hint")
        Column {
            width: parent.width
            spacing: 2 * Theme.margin
            GameText {
                width: parent.width
                tagged: view.text
                wrapMode: Text.Wrap
                horizontalAlignment: Text.AlignHCenter
                font.pixelSize: Theme.textLarge
            }
            SoftButton {
                objectName: "btn_confirm"
                anchors.horizontalCenter: parent.horizontalCenter
                width: 440
                key: "confirm"
                goesOn: true
                goesBack: true
                onTapped: view.OnConfirmButtonClicked()
            }
        }
    }
}
