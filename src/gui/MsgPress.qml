import QtQuick
import Game

// Put into an item, it makes a tap on it click, tell a running lesson and send the message.
Press {
    id: press

    required property string msg
    property var value
    property string reported: parent.objectName

    onTapped: {
        Ui.playSound("snd_click")
        Ui.reportTap(press.reported)
        GuiMsg.send(press.msg, press.value)
    }
}
