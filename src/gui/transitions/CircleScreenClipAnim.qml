import QtQuick
import Game

// Everything is dark but a circle with a golden rim.
CircleScreenClipWrapper {
    id: view

    readonly property real radius: opening * Math.hypot(width, height) * 0.53
    readonly property real dark: 3000

    z: 300
    Rectangle {
        anchors.centerIn: parent
        width: 2 * (view.radius + view.dark)
        height: width
        radius: width / 2
        color: "transparent"
        border { width: view.dark; color: Theme.night }
    }
    Rectangle {
        visible: view.radius > 1
        anchors.centerIn: parent
        width: 2 * view.radius + 20
        height: width
        radius: width / 2
        color: "transparent"
        border { width: 20; color: Theme.gold }
    }
}
