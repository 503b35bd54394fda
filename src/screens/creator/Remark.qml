import QtQuick
import Game

// A speech bubble from somebody who looks on; each new word pops it up.
Item {
    id: bubble

    property alias text: label.tagged

    height: label.implicitHeight + 56
    transformOrigin: Item.BottomRight
    onTextChanged: pop.restart()
    NumberAnimation on scale { id: pop; from: 0.4; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }

    Rectangle { x: parent.width - 62; y: parent.height - 26; width: 40; height: 40; rotation: 20; color: Theme.card }
    Rectangle { anchors.fill: parent; radius: Theme.radius; color: Theme.card }
    GameText {
        id: label
        objectName: "chooseLookingLabel"
        anchors { left: parent.left; right: parent.right; verticalCenter: parent.verticalCenter; margins: 26 }
        wrapMode: Text.Wrap
        lineHeight: 1.1
        font.pixelSize: Theme.textSmall
    }
}
