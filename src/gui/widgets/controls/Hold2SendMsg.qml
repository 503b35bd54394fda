import QtQuick
import Game

// Makes its parent tell when it is held and when it is let go: `msg` with `value`, twice.
TapHandler {
    required property string msg
    property int value

    gesturePolicy: TapHandler.ReleaseWithinBounds
    onPressedChanged: {
        GuiMsg.send(msg, value, 0, pressed)
        Ui.reportTap(parent.objectName)
    }
}
