import QtQuick
import Game

// A list or grid that scrolls within its frame. Put a Column, Grid or Flow with a Repeater inside: all rows
// exist, so that lessons can find them by name.
Item {
    id: area

    default property alias content: holder.data
    property alias contentY: flick.contentY
    property alias contentX: flick.contentX
    property bool sideways: false

    clip: true
    function toStart() { flick.contentX = 0; flick.contentY = 0 }

    Flickable {
        id: flick
        anchors.fill: parent
        contentWidth: area.sideways ? holder.childrenRect.width : width
        contentHeight: area.sideways ? height : holder.childrenRect.height + 24
        flickableDirection: area.sideways ? Flickable.HorizontalFlick : Flickable.VerticalFlick
        boundsBehavior: Flickable.DragOverBounds
        Item { id: holder; width: flick.width; height: flick.height }
    }
    SidewaysWheel { row: flick }
    Rectangle { // the scroll bar
        visible: !area.sideways && flick.contentHeight > flick.height + 1
        anchors.right: parent.right
        width: 8
        height: Math.max(60, area.height * flick.visibleArea.heightRatio)
        y: flick.visibleArea.yPosition * area.height
        radius: 4
        color: Theme.wood
        opacity: flick.moving ? 0.7 : 0.25
        Behavior on opacity { NumberAnimation { duration: Theme.calm } }
    }
}
