import QtQuick
import Game

// Names a station, with what is left in it.
ProgressWrapper {
    id: view

    width: 152
    height: 36

    Rectangle {
        anchors.centerIn: parent
        width: Math.min(parent.width, label.implicitWidth + 24)
        height: parent.height
        radius: height / 2
        color: view.low ? Theme.danger : Theme.card
        border { width: 3; color: view.low ? Qt.darker(Theme.danger, 1.2) : Theme.line }
    }
    GameText {
        id: label
        objectName: "text"
        anchors { fill: parent; leftMargin: 10; rightMargin: 10 }
        tagged: view.text
        color: view.low ? Theme.inkOnColor : Theme.ink
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 14
        font { pixelSize: 24; bold: true }
    }
}
