import QtQuick
import Game

// A question that answers itself with "no" after a few seconds.
CountDownDlgWrapper {
    id: dialog

    property string caption
    property string confirm
    property string cancel

    Blocker { asks: true }
    Sheet {
        anchors.centerIn: parent
        Column {
            width: parent.width
            spacing: Theme.margin
            ProgressRing {
                anchors.horizontalCenter: parent.horizontalCenter
                width: 240
                height: 240
                value: dialog.time / 5
                GameText {
                    objectName: "lb_CountDown"
                    anchors.centerIn: parent
                    tagged: Math.floor(dialog.time)
                    font { pixelSize: Theme.textHuge; bold: true }
                }
            }
            GameText {
                width: parent.width
                tagged: dialog.caption
                wrapMode: Text.Wrap
                horizontalAlignment: Text.AlignHCenter
                font.pixelSize: Theme.textLarge
            }
            Choice { of: dialog }
        }
    }
}
