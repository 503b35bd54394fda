import QtQuick
import Game

// A line about the shop; a tap tells more.
TapCard {
    id: news

    required msg
    property string icon
    property string title
    property string text
    property bool warning: false

    height: 150
    color: warning ? Qt.lighter(Theme.danger, 1.5) : Theme.card

    Picture { x: 14; y: 14; width: 54; height: 54; path: news.icon }
    GameText {
        x: 78
        y: 14
        height: 54
        width: parent.width - 90
        tagged: news.title
        color: Theme.inkSoft
        font { pixelSize: Theme.textSmall; bold: true }
    }
    GameText {
        x: 18
        y: 70
        width: parent.width - 36
        height: 70
        tagged: news.text
        wrapMode: Text.Wrap
        maximumLineCount: 2
        elide: Text.ElideRight
        fontSizeMode: Text.Fit
        minimumPixelSize: 20
        font.pixelSize: Theme.textSmall
    }
}
