import QtQuick
import Game

// Sends `msg` with `value` when its parent is pressed, and again when it is released; `_bool` tells which.
TapHandler {
    required property string msg
    property int value

    gesturePolicy: TapHandler.ReleaseWithinBounds
    onPressedChanged: {
        GuiMsg.send(msg, value, 0, pressed)
        Ui.reportTap(parent.objectName)
    }
}
