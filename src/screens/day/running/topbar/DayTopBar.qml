import QtQuick
import Game

// Time, goal and earnings of the day.
Item {
    id: bar

    required property BattleUIFrameWrapper view
    readonly property int counter: view.goalOnTop && view.coinCounter === BattleUIFrameWrapper.CoinsOnTopCenter
        ? BattleUIFrameWrapper.CoinsOnTopRight : view.coinCounter // the goal takes the middle

    width: parent.width
    height: 172 + view.notch

    Rectangle {
        y: -Theme.radiusLarge
        width: parent.width
        height: parent.height + Theme.radiusLarge
        radius: Theme.radiusLarge
        color: Theme.paper
        border { width: 5; color: Theme.wood }
        SoftShadow { radius: Theme.radiusLarge; depth: 20 }
    }
    Item {
        y: bar.view.notch
        width: parent.width
        height: 172

        Rectangle { // replaces clock and guests after closing time
            objectName: "lastCall"
            visible: bar.view.lastCall
            x: 18
            y: 12
            width: 264
            height: 144
            radius: Theme.radius
            color: Theme.danger
            border { width: 4; color: Qt.darker(Theme.danger, 1.2) }
            GameText {
                anchors { fill: parent; margins: 12 }
                tagged: bar.view.lastCall ? bar.view.timeLeft : ""
                color: Theme.inkOnColor
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                fontSizeMode: Text.Fit
                minimumPixelSize: 18
                font { pixelSize: Theme.textSmall; bold: true }
            }
        }
        DayClock { visible: !bar.view.lastCall; view: bar.view; x: 18; y: 10; width: 254; height: 84 }
        Chip {
            objectName: "customerLeft"
            visible: !bar.view.lastCall
            x: 30
            y: 102
            width: 184
            icon: "Atlas/Common/ui_people"
            text: bar.view.customerLeft
        }

        GoalOnTop {
            id: goal
            objectName: "levelConditionOnTop"
            view: bar.view
            visible: bar.view.goalOnTop
            x: 290
            y: 20
            width: 400
            height: 130
        }
        Chip {
            id: centre
            objectName: "coinsOnTopCenterGroup"
            visible: bar.counter === BattleUIFrameWrapper.CoinsOnTopCenter
            x: 340
            y: 40
            width: 320
            height: 92
            large: true
            icon: "Atlas/Common/coin"
            iconName: visible ? "coinIcon" : ""
            text: bar.view.moneyEarned
        }
        Chip {
            id: right
            objectName: "coinsOnTopRightGroup"
            visible: bar.counter === BattleUIFrameWrapper.CoinsOnTopRight
            x: 706
            y: 14
            width: 226
            large: true
            icon: "Atlas/Common/coin"
            iconName: visible ? "coinIcon" : ""
            text: bar.view.moneyEarned
        }
        Chip {
            id: reputation
            objectName: "reputationEarned"
            x: 712
            y: right.visible ? 104 : 59
            width: 180
            icon: "Atlas/Common/ui_zan"
            text: bar.view.reputationEarned
        }
    }
    Connections {
        target: bar.view
        function onMoneyRefreshed() { centre.pulse(); right.pulse(); goal.pulse() }
        function onReputationRefreshed() { reputation.pulse() }
    }
}
