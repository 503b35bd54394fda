import QtQuick
import Game

// Covers the screen while a server is asked.
Item {
    property string message

    Blocker {}
    Item {
        objectName: "bg"
        anchors.centerIn: parent
        width: Math.max(460, label.implicitWidth + 120)
        height: 420
        Panel { anchors.fill: parent }
        CookingPot { anchors.horizontalCenter: parent.horizontalCenter; y: 50; width: 220; height: 220 }
        GameText {
            id: label
            objectName: "msg"
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 60 }
            tagged: parent.parent.message
        }
        NumberAnimation on scale { from: 0.8; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
    }
}
