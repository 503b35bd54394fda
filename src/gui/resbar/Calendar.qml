import QtQuick
import Game

// A leaf of the calendar in the colours of the season.
Item {
    id: leaf

    required property ResBarWrapper bar
    readonly property color tint: [Theme.rose, Theme.good, Theme.primary, Theme.sky][(bar.season + 3) % 4]

    width: 198
    height: 104
    SoftShadow { radius: Theme.radiusSmall }
    Rectangle {
        anchors.fill: parent
        radius: Theme.radiusSmall
        color: leaf.tint
    }
    Rectangle {
        anchors { fill: parent; margins: 5; topMargin: 40 }
        radius: Theme.radiusSmall - 5
        color: Theme.card
        Rectangle { width: parent.width; height: 14; color: Theme.card }
        GameText {
            anchors { fill: parent; leftMargin: 8; rightMargin: 8 }
            horizontalAlignment: Text.AlignHCenter
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 18
            tagged: Ui.text("date_withWeek", [leaf.bar.day, " " + leaf.bar.week + " "]).trim()
            font { pixelSize: Theme.textSmall; bold: true }
        }
    }
    GameText {
        anchors { left: parent.left; right: parent.right; margins: 6 }
        height: 40
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 18
        tagged: leaf.bar.year + " · " + leaf.bar.seasonName
        color: Theme.inkOnColor
        font { pixelSize: Theme.textTiny; bold: true }
    }
}
