import QtQuick
import Game

// Starts its part of a figure with one animation.
Item {
    property int animToPlay
    Component.onCompleted: parent.PlayAnimation(animToPlay)
}
