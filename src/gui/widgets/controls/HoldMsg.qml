import QtQuick
import Game

// Put into an item, it tells when a finger comes down on it and when it leaves: the message's _bool.
TapHandler {
    property string msg
    property int value

    gesturePolicy: TapHandler.ReleaseWithinBounds
    onPressedChanged: {
        GuiMsg.sendHold(msg, value, pressed)
        Ui.reportTap(parent.objectName)
    }
}
