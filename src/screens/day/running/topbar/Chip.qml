import QtQuick
import Game

// A picture and a number on a small plate.
Item {
    id: chip

    property string icon
    property alias text: label.tagged
    property alias iconName: picture.objectName
    property bool large: false

    function pulse() { label.pulse() }

    implicitWidth: 200
    implicitHeight: large ? 76 : 54

    Rectangle {
        anchors { fill: parent; leftMargin: chip.height * 0.4 }
        radius: height / 2
        color: Theme.card
        border { width: 4; color: Theme.line }
    }
    Picture {
        id: picture
        width: chip.height + 6
        height: width
        anchors.verticalCenter: parent.verticalCenter
        path: chip.icon
    }
    PulseText {
        id: label
        anchors { fill: parent; leftMargin: chip.height + 10; rightMargin: 14 }
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 18
        font { pixelSize: chip.large ? Theme.textLarge : Theme.textSmall; bold: true }
    }
}
