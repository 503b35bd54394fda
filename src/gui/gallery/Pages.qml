import QtQuick
import Game

// A whole screen with tabs, a browser of categories and a foot.
Item {
    id: whole

    property int tab: 0
    property int category: 2

    width: 1080
    height: 1920

    Page {
        caption: "外婆的背包"
        closeMsg: "NoMsg"
        resources: true
        tab: whole.tab
        tabMsg: "tab"
        tabs: ["全部菜品", { text: "食材", badge: 2 }, "道具"]
        filling: CategoryBrowser {
            anchors.fill: parent
            category: whole.category
            categories: ["茶", "奶昔", "果汁", "甜点", "Regional specialities", "烤肉"].map((name, i) => ({ id: i + 1, name, news: i === 3 ? -1 : i === 2 ? 4 : 0 }))
            items: Array.from({ length: 31 - 4 * whole.category }, (_, i) => ({ id: i + 1, icon: "Sprites/40003/Dishes/Dish_" + (52001 + i % 4), name: ["柠檬红茶", "外婆的冰红茶", "草莓奶昔", "饼干拿铁"][i % 4], ribbon: i === 1 ? "可学习" : "" }))
            itemMsg: "NoMsg"
            categoryMsg: "category"
        }
        foot: [
            MsgButton { msg: "NoMsg"; text: "整理"; kind: "quiet"; width: 300 },
            MsgButton { msg: "NoMsg"; text: "去集市"; width: 480 }
        ]
    }
}
