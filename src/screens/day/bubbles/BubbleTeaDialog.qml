import QtQuick
import Game

// A line of talk above a head. Its upper edge stays clear of the queue's badge: long ones reach into the hair.
BubbleDialogWrapper {
    id: view

    readonly property int widest: 298 // a place in the queue
    readonly property int edge: 14
    readonly property int lines: Math.ceil(1.08 * measure.implicitWidth / (widest - 2 * edge))

    width: widest
    height: 100

    Item {
        objectName: "dialogGroup"
        anchors { top: parent.top; topMargin: 16; horizontalCenter: parent.horizontalCenter }
        width: Math.min(view.widest, measure.implicitWidth / view.lines * (view.lines > 1 ? 1.25 : 1) + 2 * view.edge + 8) // even lines
        height: talk.implicitHeight + 34
        transformOrigin: Item.Bottom
        visible: scale > 0
        scale: view.dialogShown ? 1 : 0
        Behavior on scale { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }

        Rectangle {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 }
            width: 26
            height: 26
            rotation: 45
            color: view.calm ? Theme.line : view.tint
        }
        Rectangle {
            width: parent.width
            height: parent.height - 18
            radius: Theme.radiusSmall + 6
            color: view.calm ? Theme.card : view.tint // only what calls for attention is coloured
            border { width: 4; color: view.calm ? Theme.line : Qt.lighter(view.tint, 1.5) }
            GameText {
                id: talk
                anchors { fill: parent; leftMargin: view.edge; rightMargin: view.edge }
                tagged: view.dialog
                color: view.calm ? Qt.darker(view.tint, 1.5) : Theme.inkOnColor
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                lineHeight: 0.9
                font { pixelSize: 30; bold: true }
            }
        }
        GameText { id: measure; visible: false; tagged: view.dialog; font: talk.font }
    }
}
