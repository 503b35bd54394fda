import QtQuick
import Game

// A frame around the button that Tab has chosen and Enter will tap.
Rectangle {
    z: 1000 // above everything that can be tapped
    color: "transparent"
    radius: Theme.radiusSmall
    border { width: 8; color: Theme.gold }
    Rectangle { // seen on gold as well
        anchors { fill: parent; margins: -4 }
        color: "transparent"
        radius: parent.radius + 4
        border { width: 4; color: Theme.ink }
    }
}
