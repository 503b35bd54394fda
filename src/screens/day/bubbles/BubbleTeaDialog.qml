import QtQuick
import Game

// A line of talk above a head. Its lower edge stays where the tail points.
BubbleDialogWrapper {
    id: view

    readonly property int widest: measure.implicitWidth > 2 * (290 - 44) ? 350 : 290 // two lines reach no higher than the queue's badge
    readonly property int lines: Math.ceil(measure.implicitWidth / (widest - 44))

    width: widest
    height: 100

    Item {
        id: group
        objectName: "dialogGroup"
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        width: Math.min(view.widest, measure.implicitWidth / view.lines * (view.lines > 1 ? 1.2 : 1) + 46) // even lines
        height: talk.implicitHeight + 44
        transformOrigin: Item.Bottom
        visible: scale > 0
        scale: view.dialogShown ? 1 : 0
        Behavior on scale { NumberAnimation { duration: Theme.swift; easing.type: Easing.OutBack } }

        Rectangle {
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 8 }
            width: 26
            height: 26
            rotation: 45
            color: view.tint
        }
        Rectangle {
            width: parent.width
            height: parent.height - 18
            radius: Theme.radiusSmall + 6
            color: view.tint
            border { width: 4; color: Qt.lighter(view.tint, 1.5) }
            GameText {
                id: talk
                anchors { fill: parent; leftMargin: 20; rightMargin: 20 }
                tagged: view.dialog
                color: Theme.inkOnColor
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                font { pixelSize: Theme.textTiny; bold: true }
            }
        }
        GameText { id: measure; visible: false; tagged: view.dialog; font: talk.font }
    }
}
