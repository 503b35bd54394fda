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

        CookScores { width: parent.width; dishes: view }
        Item { width: 1; height: Theme.gap }
        CategoryBrowser {
            width: parent.width
            height: Math.max(460, Math.min(view.height - 782, Math.max(118 * view.kinds.length, 148 * view.dishes.length) + 20))
            categories: view.kinds
            category: view.kind
            categoryMsg: "ClickSkillTypeMsg"
            items: view.dishes
            columns: 1
            empty: Ui.text("dishes_none")
            tile: DishCard { msg: "ViewDishDetailMsg" }
        }
        GameText {
            width: parent.width
            height: 70
            horizontalAlignment: Text.AlignHCenter
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 20
            key: "dishes_hint"
            color: Theme.inkSoft
            font.pixelSize: Theme.textSmall
        }
    }
}
