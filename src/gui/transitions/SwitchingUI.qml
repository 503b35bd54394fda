import QtQuick
import Game

SwitchingUIFrameWrapper {
    Rectangle { anchors.fill: parent; color: Theme.veil }
}
