import QtQuick
import Game

// Time, goal and earnings of the day.
Item {
    id: bar

    required property BattleUIFrameWrapper view
    readonly property int counter: view.coinCounter

    width: parent.width
    height: 156 + view.notch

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
        height: 156

        DayClock { view: bar.view; x: 18; y: 6; width: 254; height: 82 }
        Chip {
            objectName: "customerLeft"
            x: 24
            y: 92
            width: 170
            icon: "Atlas/Common/ui_people"
            text: bar.view.customerLeft
        }

        GoalOnTop {
            id: goal
            objectName: "levelConditionOnTop"
            view: bar.view
            visible: bar.view.goalOnTop
            x: 290
            y: 12
            width: 400
            height: 130
        }
        Chip {
            id: centre
            objectName: "coinsOnTopCenterGroup"
            visible: bar.counter === BattleUIFrameWrapper.CoinsOnTopCenter
            x: 340
            y: 32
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
            y: 10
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
            y: right.visible ? 94 : 50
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
