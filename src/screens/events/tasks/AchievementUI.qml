import QtQuick
import Game

AchievementWrapper {
    id: view

    Page {
        caption: Ui.text("home_achievements")
        closeMsg: "BtnCloseAchievementMsg"
        resources: true
        tint: Theme.gold
        tabs: view.tabs
        tab: view.tab
        tabMsg: "ClickAchievementTabMsg"
        filling: ItemList {
            anchors.fill: parent
            header: Item { height: 12 }
            gap: Theme.gap
            rows: view.rows
            row: TaskRow { msg: "ClickMedalMsg" }
            readonly property int tab: view.tab
            onTabChanged: positionViewAtBeginning()
        }
    }
}
