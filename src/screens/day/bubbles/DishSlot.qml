import QtQuick
import Game

// One dish of an order: its picture, its name and whether it wants sauce. A name that could not be read leaves its
// place to the picture.
Item {
    id: slot

    required property var dish // {icon, name, sauced}
    property bool below: false // of other dishes: it keeps off their names
    readonly property bool isFlat: height < 100
    readonly property bool isNarrow: width < 150 || isFlat && small.implicitWidth > width - 2
    readonly property real lift: below && !isFlat ? 12 : 0 // over the face at the foot
    readonly property real line: isNarrow ? 22 : Math.max(isFlat ? 26 : 31, Math.min(38, height * 0.15))
    readonly property real foot: isNarrow && small.implicitWidth * 21 / small.font.pixelSize > width - 8 ? 46 : line // two lines
    readonly property bool isNamed: name.contentWidth <= name.width + 1 && name.lineCount <= 2

    Picture {
        id: icon
        anchors { bottom: slot.isNamed ? name.top : parent.bottom; bottomMargin: slot.isNamed ? -10 : (parent.height - height) / 2; horizontalCenter: parent.horizontalCenter }
        width: Math.min(parent.width + 20, 1.12 * (parent.height - slot.lift - (slot.isNamed ? slot.foot : 10)) + (slot.isFlat || slot.below ? 4 : 26)) // over the board's edge, but not over another name
        height: width
        path: slot.dish.icon
    }
    Picture {
        visible: slot.dish.sauced
        anchors { right: icon.right; bottom: icon.bottom }
        width: icon.width * 0.36
        height: width
        path: "Atlas/Common/icon_sauce"
    }
    GameText {
        id: name
        anchors { bottom: parent.bottom; bottomMargin: slot.lift; horizontalCenter: parent.horizontalCenter }
        width: parent.width - (slot.isNarrow ? 8 : slot.isFlat ? 2 : 18) // apart from the next one, and clear of the face below
        height: slot.foot
        opacity: slot.isNamed ? 1 : 0
        tagged: slot.dish.name
        horizontalAlignment: Text.AlignHCenter
        wrapMode: slot.isNarrow ? Text.WordWrap : Text.NoWrap
        lineHeight: 0.8
        fontSizeMode: slot.isNarrow ? Text.FixedSize : Text.HorizontalFit
        minimumPixelSize: small.font.pixelSize
        style: Text.Outline
        styleColor: Theme.card
        font { pixelSize: slot.isNarrow ? 21 : slot.line * 0.85; bold: true }
    }
    GameText { id: small; visible: false; tagged: slot.dish.name; font { pixelSize: slot.isFlat ? 18 : 20; bold: true } }
}
