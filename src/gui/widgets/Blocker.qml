import QtQuick
import Game

// Keeps taps from what lies below; put it first into a layout.
MouseArea {
    property bool dark: true

    anchors.fill: parent
    hoverEnabled: true
    onWheel: (wheel) => {}
    Rectangle { anchors.fill: parent; anchors.margins: -2000; color: Theme.shade; visible: parent.dark }
}
