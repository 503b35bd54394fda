import QtQuick
import Game

// A long list, in one column or several, of which only the rows in sight exist:
//     ItemList { rows: cities; row: Card { property var entry } onClicked: index => … }
GridView {
    id: list

    required property InfiniteListPopulator rows
    required property Component row // of an item with a property `entry`
    property int columns: 1
    signal clicked(int index)
    signal pressed(int index, bool isDown)

    function begin() { positionViewAtIndex(rows.startIndex, GridView.Beginning) }

    model: rows
    cellWidth: Math.floor(width / columns)
    cellHeight: 158
    clip: true
    interactive: contentHeight > height
    boundsBehavior: Flickable.DragOverBounds
    Component.onCompleted: begin()

    Connections {
        target: list.rows
        function onFilled() { list.begin() }
    }

    populate: Transition {
        id: intro
        enabled: list.rows.actionType !== InfiniteListPopulator.NONE
        SequentialAnimation {
            PropertyAction { property: "opacity"; value: 0 }
            PauseAnimation { duration: 50 * Math.floor((intro.ViewTransition.index - intro.ViewTransition.targetIndexes[0]) / list.columns) }
            PropertyAction { property: "opacity"; value: 1 }
            NumberAnimation {
                property: "y"
                from: intro.ViewTransition.destination.y + (list.rows.actionType === InfiniteListPopulator.UP ? 1 : -1) * list.height
                duration: Theme.calm
                easing { type: Easing.OutBack; overshoot: 0.6 }
            }
        }
    }

    delegate: Item {
        id: cell

        required property int index
        required property var entry
        required property string title

        width: list.cellWidth
        height: list.cellHeight
        scale: tap.pressed ? 0.98 : 1
        Behavior on scale { NumberAnimation { duration: Theme.swift } }

        GameText {
            visible: cell.title !== ""
            anchors { fill: parent; leftMargin: 12; bottomMargin: 12 }
            verticalAlignment: Text.AlignBottom
            tagged: cell.title
            color: Theme.inkSoft
            font.bold: true
        }
        Loader {
            active: cell.title === ""
            anchors { fill: parent; margins: 7 }
            sourceComponent: list.row
            onLoaded: item.entry = Qt.binding(() => cell.entry)
        }
        Press {
            id: tap
            enabled: cell.title === ""
            onPressedChanged: list.pressed(list.rows.GetRealIndexForItem(cell.index), pressed)
            onTapped: list.clicked(list.rows.GetRealIndexForItem(cell.index))
        }
    }
}
