import QtQuick
import Game

ContainerComp {
    id: container

    Glow { shown: container.inviting; strong: container.aimedAt; light: 0.4 }
    Picture {
        anchors.fill: parent
        path: container.picture
    }
}
