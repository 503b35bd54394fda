import QtQuick
import Game

NewsWrapper {
    id: view

    LeafSheet {
        caption: Ui.text("home_news")
        line: view.line
        page: view.page
        Picture { anchors.fill: parent; path: "Atlas/Common/icon_news" }
    }
}
