import QtQuick
import Game

// The red mark of something new: a number, or for a count below 0 just a dot.
Rectangle {
    id: badge

    property int count: 0
    property string text: count > 99 ? "99+" : count

    visible: count !== 0
    width: count < 0 ? 28 : Math.max(48, label.implicitWidth + 26)
    height: count < 0 ? 28 : 48
    radius: height / 2
    color: Theme.danger
    border { width: 4; color: Theme.card }

    GameText {
        id: label
        anchors.centerIn: parent
        visible: badge.count > 0
        tagged: badge.text
        color: Theme.inkOnColor
        font { pixelSize: Theme.textTiny; bold: true }
    }
}
