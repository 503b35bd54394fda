import QtQuick
import Game

// Before a guest's chest: below the face, above the counter, and no wider than a place in the queue.
BubbleFrameWrapper {
    id: view

    width: 262
    height: 196
    onBoardPopped: board.pop()

    OrderBoard {
        id: board
        objectName: "dishBoard"
        view: view
        y: 38
        width: parent.width
        height: parent.height - y
        visible: scale > 0
        scale: view.boardShown && view.dishes.length > 0 ? 1 : 0
        Behavior on scale { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }
    }
    OrderEffects { view: view; anchors.fill: parent }
}
