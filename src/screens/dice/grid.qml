import QtQuick
import Game

// A square of the dice board; its name is its number.
Rectangle {
    id: square

    readonly property int number: parseInt(objectName) || 0
    readonly property bool corner: number % 20 === 1

    radius: width * 0.22
    color: corner ? Theme.card : [Theme.rose, Theme.sky, Theme.good, Theme.warn][number % 4]
    border { width: Math.max(1, width * 0.08); color: corner ? Theme.gold : Theme.card }
    Picture { visible: square.corner; anchors { fill: parent; margins: 4 } path: "Atlas/Common/star" }
}
