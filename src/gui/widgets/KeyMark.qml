import QtQuick
import Game

// A frame around what Tab has chosen and Enter will tap.
Rectangle {
    z: 1000 // over all there is to tap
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
