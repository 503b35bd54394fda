import QtQuick
import Game

CustomerLeaveItem {
    id: view

    width: plate.width
    height: plate.height
    transformOrigin: Item.Center

    Rectangle {
        id: plate
        width: paid.width + 40
        height: 88
        radius: height / 2
        color: Theme.card
        border { width: 6; color: Theme.gold }
        SoftShadow { radius: parent.radius; depth: 8 }
        Row {
            id: paid
            anchors.centerIn: parent
            spacing: 6
            Picture { width: 60; height: 60; path: "Atlas/Common/coin" }
            GameText {
                objectName: "payMoney"
                height: 60
                tagged: view.payMoney
                font { pixelSize: Theme.textTitle; bold: true }
            }
        }
    }
    ParallelAnimation {
        running: true
        NumberAnimation { target: plate; property: "y"; from: 40; to: -10; duration: 900; easing.type: Easing.OutCubic }
        NumberAnimation {
            target: plate
            property: "scale"
            from: 0.3
            to: 1
            duration: Theme.calm
            easing.type: Easing.OutBack
        }
        SequentialAnimation {
            PauseAnimation { duration: 1500 }
            NumberAnimation { target: plate; property: "opacity"; to: 0; duration: 400 }
        }
    }
}
