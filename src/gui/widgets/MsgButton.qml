import QtQuick
import Game

// A button that sends a named message, with a value where the receiver wants one.
SoftButton {
    required property string msg
    property var value

    objectName: msg
    onTapped: {
        Ui.reportTap(objectName)
        GuiMsg.send(msg, value)
    }
}
