import QtQuick
import Game

TipsWrapper {
    id: view

    LeafSheet {
        caption: Ui.text("tips_caption")
        line: view.line
        page: view.page
        CookingPot { anchors.fill: parent }
    }
}
