import QtQuick
import Game

ContainerComp {
    id: container

    Glow { shown: container.inviting; strong: container.aimedAt }
    Picture {
        anchors.fill: parent
        path: container.picture
    }
}
