import QtQuick
import Game

TipsWrapper {
    id: view

    LeafSheet {
        caption: Ui.text("sys_hint")
        line: view.line
        page: view.page
        CookingPot { anchors.fill: parent }
    }
}
