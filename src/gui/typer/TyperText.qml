import QtQuick
import Game

// A text that types itself, in a story's dialogue.
TyperEffect {
    id: typer

    property alias color: label.color
    property alias font: label.font
    property alias lineHeight: label.lineHeight
    property alias horizontalAlignment: label.horizontalAlignment

    implicitHeight: label.implicitHeight
    GameText {
        id: label
        width: typer.width
        wrapMode: Text.Wrap
        text: typer.styled
        lineHeight: 1.15
    }
}
