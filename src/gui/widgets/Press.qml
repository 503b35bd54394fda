import QtQuick
import Game

// The way everything that can be tapped takes a tap: within its bounds, and not also the buttons beneath. It clicks,
// tells a running lesson its parent's name, and sends `msg`, where there is one, with `value` and `place`.
TapHandler {
    property string msg
    property var value
    property int place: 0
    property string sound: "snd_click"
    property string reported: parent.objectName

    gesturePolicy: TapHandler.ReleaseWithinBounds
    onTapped: {
        if (sound !== "")
            Ui.playSound(sound)
        if (reported !== "")
            Ui.reportTap(reported)
        if (msg !== "")
            GuiMsg.send(msg, value, place)
    }
}
