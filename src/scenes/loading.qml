import QtQuick
import Game

// The street before opening time: behind the boot and the login.
Item {
    anchors.fill: parent

    Picture {
        anchors.fill: parent
        path: "Sprites/title/background"
        fillMode: Image.PreserveAspectCrop
    }
}
