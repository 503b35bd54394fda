import QtQuick
import Game

Rectangle {
    anchors { fill: parent; margins: -3000 }
    color: Theme.night
}
