import QtQuick
import Game

// One shelf: its ingredient with a bar for the stock, or an empty place, or a lock.
TapCard {
    id: shelf

    property var entry // a ShelfRow
    readonly property bool locked: entry?.locked ?? false
    readonly property bool holds: (entry?.ingredient ?? 0) > 0
    readonly property real share: holds ? entry.count / entry.most : 0

    function burst() { open.restart() }

    objectName: entry?.object ?? ""
    msg: "SelectStorageMsg"
    value: entry?.id
    color: selected ? Theme.cardMarked : locked ? Theme.paperShade : Theme.card

    Picture {
        id: picture
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 20 + (room - height) / 2 }
        readonly property real room: parent.height - (shelf.holds ? 136 : 96)
        height: Math.min(room, parent.width * 0.68)
        width: height
        path: shelf.entry?.icon ?? ""
        visible: path !== ""
        opacity: shelf.locked ? 0.4 : 1
    }
    Rectangle { // an empty shelf
        visible: !shelf.locked && !shelf.holds
        anchors.centerIn: picture
        width: picture.width * 0.8
        height: width
        radius: 20
        color: "transparent"
        border { width: 5; color: Theme.line }
    }
    GameText {
        x: 10
        anchors { bottom: parent.bottom; bottomMargin: shelf.holds ? 54 : 16 }
        width: parent.width - 20
        height: 52
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 16
        tagged: shelf.entry?.name ?? ""
        color: shelf.holds ? Theme.ink : Theme.inkSoft
        font { pixelSize: Theme.textSmall; bold: shelf.holds }
    }
    ProgressBar {
        visible: shelf.holds
        objectName: "stock"
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 }
        width: parent.width - 28
        height: 40
        value: shelf.share
        tint: shelf.share < 0.25 ? Theme.danger : shelf.share < 0.6 ? Theme.warn : Theme.good
        text: shelf.holds ? shelf.entry.count + "/" + shelf.entry.most : ""
    }
    Banner { text: shelf.entry?.ribbon ?? ""; tint: shelf.entry?.free ? Theme.sky : Theme.good }
    Picture { // the lock springs open
        id: lock
        anchors.centerIn: picture
        width: picture.width
        height: width
        opacity: 0
        path: "Atlas/Common/icon_lock"
        ParallelAnimation {
            id: open
            NumberAnimation { target: lock; property: "opacity"; from: 1; to: 0; duration: 1000 }
            NumberAnimation { target: lock; property: "scale"; from: 1; to: 1.6; duration: 1000 }
        }
    }
}
