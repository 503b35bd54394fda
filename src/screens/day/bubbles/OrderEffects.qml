import QtQuick
import Game

// What pops up over an order: the combo it continues, and a heart when its guest leaves pleased.
Item {
    id: effects

    required property BubbleFrameWrapper view
    property int heartAside: view.beside ? 0 : 130 // clear of the coins
    readonly property int served: view.served

    onServedChanged: if (served > 0) sparkle.play()

    Burst { id: sparkle; anchors.centerIn: parent; count: 8; reach: 150 }

    GameText {
        id: combo
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.top; bottomMargin: effects.view.beside ? 2 : 176 } // between the coins and the farewell
        visible: tagged !== ""
        tagged: effects.view.combo
        outlined: true
        color: Theme.gold
        font { pixelSize: Theme.textTitle; bold: true }
        ParallelAnimation {
            id: comboPop
            NumberAnimation { target: combo; property: "scale"; from: 0.3; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
            SequentialAnimation {
                PropertyAction { target: combo; property: "opacity"; value: 1 }
                PauseAnimation { duration: 3 * Theme.calm }
                NumberAnimation { target: combo; property: "opacity"; to: 0; duration: Theme.calm }
            }
        }
        Connections {
            target: effects.view
            function onComboShown() { comboPop.restart() }
        }
    }
    Picture {
        id: heart
        visible: effects.view.redHeart
        anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: effects.heartAside }
        width: 120
        height: 120
        path: "Atlas/Common/heart"
        onVisibleChanged: if (visible) beat.restart()
        ParallelAnimation {
            id: beat
            NumberAnimation { target: heart; property: "scale"; from: 0; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
            NumberAnimation { target: heart; property: "y"; from: 30; to: -70; duration: 3 * Theme.calm; easing.type: Easing.OutCubic }
        }
    }
}
