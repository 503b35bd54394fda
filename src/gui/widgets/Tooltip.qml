import QtQuick
import Game

// A speech bubble with a title and an explanation; it points down at what it explains.
Item {
    id: tip

    property string title
    property string text

    implicitWidth: Math.min(720, Math.max(titleLabel.implicitWidth, label.implicitWidth) + 72)
    implicitHeight: column.implicitHeight + 72

    Rectangle {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 6 }
        width: 36
        height: 36
        rotation: 45
        color: Theme.ink
    }
    Rectangle {
        width: parent.width
        height: parent.height - 20
        radius: Theme.radius
        color: Theme.ink
        Column {
            id: column
            anchors.centerIn: parent
            width: parent.width - 72
            spacing: 6
            GameText { id: titleLabel; visible: tip.title !== ""; tagged: tip.title; color: Theme.gold; font { pixelSize: Theme.text; bold: true } }
            GameText { id: label; width: parent.width; wrapMode: Text.Wrap; tagged: tip.text; color: Theme.paper; font.pixelSize: Theme.textSmall }
        }
    }
}
