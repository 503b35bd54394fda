import QtQuick
import Game

// Put into an item, it tells when a finger comes down on it and when it leaves: the message's _bool.
Press {
    property string msg
    property int value

    onPressedChanged: {
        GuiMsg.sendHold(msg, value, pressed)
        Ui.reportTap(parent.objectName)
    }
}
