import QtQuick
import Game

// The card with the dishes that are wanted, and the patience that is left below it.
Item {
    id: board

    required property BubbleFrameWrapper view
    property bool upright: false // the dishes one below the other
    readonly property int count: view.dishes.length
    readonly property var faces: ["ui_exp_normal", "ui_exp_normal", "ui_exp_angry", "ui_exp_cry", "ui_exp_satisfied"]

    function pop() { popping.restart() }

    SoftShadow { radius: Theme.radiusSmall; depth: 10 }
    Rectangle {
        anchors.fill: parent
        radius: Theme.radiusSmall + 4
        color: board.view.special ? Qt.rgba(1, 0.82, 0.84, 1) : Theme.card
        border { width: 4; color: board.view.special ? Theme.rose : Theme.line }
    }
    Grid {
        x: 6
        y: 4
        columns: board.upright ? 1 : 3
        Repeater {
            model: 3
            DishSlot {
                required property int index
                visible: index < board.count
                width: board.upright ? board.width - 12 : (board.width - 12) / Math.max(1, board.count)
                height: (board.height - 42) / (board.upright ? Math.max(1, board.count) : 1)
                dish: index < board.count ? board.view.dishes[index] : ({icon: "", name: "", sauced: false})
            }
        }
    }

    Rectangle { // patience
        x: 30
        y: board.height - 31
        width: board.width - 42
        height: 22
        radius: 11
        color: Theme.woodDark
        Rectangle {
            x: 3
            y: 3
            width: height + (parent.width - 6 - height) * Math.max(0, board.view.mood)
            height: 16
            radius: 8
            color: board.view.moodTint
            Rectangle { anchors.fill: parent; radius: 8; color: Theme.card; opacity: 0.25 }
            Rectangle { x: 6; y: 3; width: parent.width - 12; height: 4; radius: 2; color: Theme.card; opacity: 0.6 }
        }
    }
    Picture {
        x: -6
        y: board.height - 46
        width: 52
        height: 52
        path: "Atlas/Common/" + board.faces[board.view.expression]
        SequentialAnimation on scale { // about to go
            running: board.view.visible && board.view.mood > 0 && board.view.mood <= 0.3
            loops: Animation.Infinite
            alwaysRunToEnd: true
            NumberAnimation { to: 1.25; duration: Theme.swift }
            NumberAnimation { to: 1; duration: Theme.swift }
        }
    }
    Row { // what was served already
        anchors { right: parent.right; rightMargin: 6; verticalCenter: parent.top }
        spacing: -6
        Repeater {
            model: board.view.served
            Picture {
                id: tick
                width: 40
                height: 40
                path: "Atlas/Common/ui_checker_yes"
                NumberAnimation on scale { from: 2; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
            }
        }
    }
    Column { // how it has to taste
        anchors { left: parent.left; leftMargin: -8; top: parent.top }
        Repeater {
            model: board.view.spicy
            Picture { width: 30; height: 30; path: "Atlas/Common/icon_spicy" }
        }
        Repeater {
            model: board.view.ripe
            Picture { width: 30; height: 30; path: "Atlas/Common/ui_icon_combo" }
        }
    }
    Picture {
        visible: board.view.gift
        x: -10
        y: -18
        width: 56
        height: 56
        path: "Atlas/Common/icon_item_gift"
    }
    Picture {
        visible: board.view.special
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.top }
        width: 44
        height: 44
        path: "Atlas/Common/star"
    }
    NumberAnimation { id: popping; target: board; property: "scale"; from: 0.6; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
}
