import QtQuick
import Game

// Keeps taps from what lies below; put it first into a layout. With a `msg`, a tap beside what stands on it sends that.
MouseArea {
    id: blocker

    readonly property bool blocks: true
    property bool dark: true
    property string msg
    property bool goesOn: false // Enter taps it
    property bool asks: false // of itself: its answers may lie where a finger is still tapping
    property bool duringWork: false // busy hands go on for longer
    property int deaf: (duringWork ? 3 : asks ? 2 : 1) * Theme.calm // at first

    objectName: msg
    anchors.fill: parent
    hoverEnabled: true
    onWheel: (wheel) => {}
    onClicked: {
        if (msg === "")
            return
        Ui.reportTap(objectName)
        GuiMsg.send(msg)
    }
    Rectangle { anchors.fill: parent; anchors.margins: -2000; color: Theme.shade; visible: parent.dark }
    MouseArea { // the second of two quick taps, or keys, was meant for what was there before
        readonly property bool blocks: true
        parent: blocker.parent
        anchors.fill: parent
        z: 1000
        visible: springing.running
        PauseAnimation { id: springing; running: blocker.visible; duration: blocker.deaf }
    }
}
