import QtQuick
import Game

// A news line that runs along the top of the screen.
ToastView {
    id: toast

    Rectangle {
        x: Theme.margin
        width: parent.width - 2 * x
        y: toast.hiding ? -height : 190
        height: 88
        radius: height / 2
        color: Theme.sky
        border { width: 5; color: Theme.card }
        Behavior on y { NumberAnimation { duration: Theme.swift; easing.type: Easing.InBack } }

        Picture {
            x: 24
            width: 60
            height: 60
            anchors.verticalCenter: parent.verticalCenter
            path: "Atlas/Common/icon_news"
        }
        Item {
            anchors { fill: parent; leftMargin: 100; rightMargin: 40 }
            clip: true
            GameText {
                id: line
                readonly property real rest: Math.min(0, parent.width - width)
                anchors.verticalCenter: parent.verticalCenter
                tagged: toast.message
                outlined: true
                styleColor: Qt.darker(Theme.sky, 1.6)
                font { pixelSize: Theme.text; bold: true }
                SequentialAnimation on x {
                    NumberAnimation { from: 900; to: 0; duration: 600; easing.type: Easing.OutCubic }
                    PauseAnimation { duration: 500 }
                    NumberAnimation { to: line.rest; duration: line.rest < 0 ? 1500 : 0; easing.type: Easing.InOutSine }
                }
            }
        }
        NumberAnimation on y { from: -100; to: 190; duration: Theme.calm; easing.type: Easing.OutBack }
    }
}
