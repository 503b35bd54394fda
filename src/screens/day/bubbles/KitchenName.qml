import QtQuick
import Game

// What one reads while cooking: on one line where it has room there, and else on more. Where a small window shrinks the
// game, these letters give way last.
GameText {
    id: name

    property int most: Theme.text // pixels of a short one

    property real shrinking: 1 // kept when it leaves the window: who measures it may be gone by then
    readonly property real least: Math.max(Theme.textTiny, Math.min(34, 12 / shrinking)) // where there is room for it
    readonly property real twoLines: 2.6 * Theme.textTiny
    readonly property real threeLines: 3.7 * Theme.textTiny // or two of a small window's
    readonly property bool isShort: inOneLine.advanceWidth <= width

    function look() { shrinking = Window.window?.unit ?? shrinking }

    Component.onCompleted: look()
    horizontalAlignment: Text.AlignHCenter
    wrapMode: isShort ? Text.NoWrap : Text.WordWrap
    lineHeight: 0.76
    fontSizeMode: Text.Fit
    minimumPixelSize: 18
    font { pixelSize: isShort ? Math.max(most, least) : least; bold: true }

    Connections {
        target: name.Window.window
        ignoreUnknownSignals: true // of a test's window
        function onUnitChanged() { name.look() }
    }
    TextMetrics { id: inOneLine; text: name.text; font { family: name.font.family; pixelSize: Math.max(Theme.textTiny, 0.85 * name.least); bold: true } }
}
