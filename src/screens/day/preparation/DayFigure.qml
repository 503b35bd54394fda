import QtQuick
import Game

// One number of the day's plan: a picture, the number, and what it counts.
Card {
    id: figure

    property string icon
    property string value
    property string label

    height: 190

    Picture { anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: -34 } width: 96; height: 96; path: "Atlas/Common/" + figure.icon }
    GameText {
        objectName: figure.objectName + "Label"
        y: 62
        width: parent.width
        height: 72
        horizontalAlignment: Text.AlignHCenter
        tagged: figure.value
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 28
        font { pixelSize: Theme.textTitle; bold: true }
    }
    GameText { y: 136; width: parent.width; horizontalAlignment: Text.AlignHCenter; tagged: figure.label; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
}
