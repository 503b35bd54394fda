import QtQuick
import Game

// Pages to swipe through, with dots below that show the current one.
Item {
    id: view

    required property Component page // makes items with a property `entry`
    property alias model: list.model
    property alias currentIndex: list.currentIndex

    ListView {
        id: list
        anchors { fill: parent; bottomMargin: 44 }
        clip: true
        orientation: ListView.Horizontal
        snapMode: ListView.SnapOneItem
        highlightRangeMode: ListView.StrictlyEnforceRange
        highlightMoveDuration: Theme.calm
        boundsBehavior: Flickable.DragOverBounds
        delegate: Loader {
            required property var modelData
            width: list.width
            height: list.height
            sourceComponent: view.page
            onLoaded: item.entry = modelData
        }
    }
    SidewaysWheel { row: list }
    Row {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        spacing: 14
        Repeater {
            model: list.count
            Rectangle {
                required property int index
                width: 22
                height: 22
                radius: 11
                color: Theme.primary
                opacity: index === list.currentIndex ? 1 : 0.4
                Behavior on opacity { NumberAnimation { duration: Theme.swift } }
            }
        }
    }
}
