import QtQuick
import Game

// Slides in below the take-out screen, and out when the order is closed.
BubbleFrameWrapper {
    id: view

    width: 196
    height: 220
    onBoardPopped: board.pop()

    OrderBoard {
        id: board
        objectName: "dishBoard"
        view: view
        upright: view.dishes.length > 1
        width: parent.width - 20 // beside the card of the last queue
        height: upright ? 92 * view.dishes.length + 46 : 170
        visible: x < 320
        x: view.boardShown && view.dishes.length > 0 ? 20 : 320
        Behavior on x { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic } }
    }
    OrderEffects { view: view; heartAside: 0; anchors.fill: parent }
}
