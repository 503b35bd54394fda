import QtQuick
import Game

// A piece of advice, with arrows that lead to others.
Item {
    id: line

    property string tip

    height: 84

    component Turn: GameText {
        id: turn
        property string msg
        objectName: msg
        width: 84
        height: parent.height
        horizontalAlignment: Text.AlignHCenter
        color: Theme.wood
        Press { margin: 10; msg: turn.msg }
    }
    Turn { msg: "PrevTipMsg"; tagged: "◀" }
    GameText {
        id: label
        objectName: "lb_tips"
        anchors { fill: parent; leftMargin: 90; rightMargin: 90 }
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        fontSizeMode: Text.Fit
        minimumPixelSize: 20
        tagged: line.tip
        color: Theme.inkSoft
        font.pixelSize: Theme.textSmall
        onTaggedChanged: turned.restart()
        NumberAnimation { id: turned; target: label; property: "opacity"; from: 0; to: 1; duration: Theme.calm }
    }
    Turn { anchors.right: parent.right; msg: "NextTipMsg"; tagged: "▶" }
}
