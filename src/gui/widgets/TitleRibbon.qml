import QtQuick
import QtQuick.Shapes
import Game

// The ribbon across the top of a panel with the screen's name on it.
Item {
    id: ribbon

    property string text
    property string key
    property color tint: Theme.primary

    implicitWidth: Math.max(420, label.implicitWidth + 190)
    implicitHeight: 112

    Shape { // the two tails
        anchors.fill: parent
        layer { enabled: true; samples: 4; smooth: true; mipmap: true } // or its edges are jagged
        ShapePath {
            strokeWidth: -1
            fillColor: Qt.darker(ribbon.tint, 1.3)
            startX: 0; startY: 30
            PathLine { x: 90; y: 30 }
            PathLine { x: 90; y: 112 }
            PathLine { x: 0; y: 112 }
            PathLine { x: 26; y: 71 }
            PathLine { x: 0; y: 30 }
        }
        ShapePath {
            strokeWidth: -1
            fillColor: Qt.darker(ribbon.tint, 1.3)
            startX: ribbon.width; startY: 30
            PathLine { x: ribbon.width - 90; y: 30 }
            PathLine { x: ribbon.width - 90; y: 112 }
            PathLine { x: ribbon.width; y: 112 }
            PathLine { x: ribbon.width - 26; y: 71 }
            PathLine { x: ribbon.width; y: 30 }
        }
        ShapePath { // where it is folded
            strokeWidth: -1
            fillColor: Qt.darker(ribbon.tint, 1.9)
            startX: 52; startY: 92
            PathLine { x: 90; y: 112 } // the other way round it would not be drawn
            PathLine { x: 90; y: 92 }
            PathLine { x: 52; y: 92 }
        }
        ShapePath {
            strokeWidth: -1
            fillColor: Qt.darker(ribbon.tint, 1.9)
            startX: ribbon.width - 52; startY: 92
            PathLine { x: ribbon.width - 90; y: 92 }
            PathLine { x: ribbon.width - 90; y: 112 }
            PathLine { x: ribbon.width - 52; y: 92 }
        }
    }
    Rectangle {
        x: 44
        width: parent.width - 88
        height: 94
        radius: 22
        gradient: Gradient {
            GradientStop { position: 0; color: Qt.lighter(ribbon.tint, 1.14) }
            GradientStop { position: 0.35; color: ribbon.tint }
        }
        Rectangle {
            anchors { fill: parent; margins: 8 }
            radius: 15
            color: "transparent"
            border { width: 3; color: "#55ffffff" }
        }
        GameText {
            id: label
            anchors.centerIn: parent
            width: Math.min(implicitWidth, parent.width - 40)
            horizontalAlignment: Text.AlignHCenter
            height: parent.height - 12
            wrapMode: Text.Wrap
            fontSizeMode: Text.Fit
            minimumPixelSize: 20
            key: ribbon.key
            tagged: ribbon.text
            color: Theme.lettersOn(ribbon.tint)
            style: Qt.colorEqual(color, Theme.ink) ? Text.Normal : Text.Raised
            styleColor: Qt.darker(ribbon.tint, 1.6)
            font { pixelSize: Theme.textTitle; bold: true }
        }
    }
}
