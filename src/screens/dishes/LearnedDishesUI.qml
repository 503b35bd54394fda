import QtQuick
import Game

LearnedDishesWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        width: 1000
        caption: Ui.text("home_recipes")
        closeMsg: "BtnCloseLearnedDishesMsg"

        Row { // how good a cook
            width: parent.width
            spacing: Theme.gap
            component Score: Card {
                id: score
                property string icon
                property string label
                property int points
                width: (parent.width - Theme.gap) / 2
                height: 104
                Picture { x: 18; anchors.verticalCenter: parent.verticalCenter; width: 76; height: 76; path: score.icon }
                GameText { x: 106; width: parent.width - 146 - number.width; height: parent.height; wrapMode: Text.Wrap; fontSizeMode: Text.Fit; minimumPixelSize: 20; tagged: score.label; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
                GameText { id: number; anchors { right: parent.right; rightMargin: 22 } height: parent.height; tagged: score.points; font { pixelSize: Theme.textTitle; bold: true } }
            }
            Score { icon: "Atlas/Common/icon_dish"; label: Ui.text("dishes_allScore"); points: view.totalScore }
            Score { icon: "Atlas/Common/star"; label: view.kinds.find((kind) => kind.id === view.kind)?.name ?? ""; points: view.kindScore }
        }
        Item { width: 1; height: Theme.gap }
        CategoryBrowser {
            width: parent.width
            height: Math.max(460, Math.min(view.height - 760, Math.max(118 * view.kinds.length, 148 * view.dishes.length) + 20))
            categories: view.kinds
            category: view.kind
            categoryMsg: "ClickSkillTypeMsg"
            items: view.dishes
            columns: 1
            empty: Ui.text("dishes_none")
            tile: DishCard { msg: "ViewDishDetailMsg" }
        }
        GameText { width: parent.width; height: 70; horizontalAlignment: Text.AlignHCenter; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 20; key: "dishes_hint"; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
    }
}
