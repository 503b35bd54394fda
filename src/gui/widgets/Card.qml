import QtQuick
import Game

// A light card within a panel.
Rectangle {
    property bool selected: false

    radius: Theme.radius
    color: Theme.card
    border { width: selected ? 7 : 4; color: selected ? Theme.primary : Theme.line }
}
