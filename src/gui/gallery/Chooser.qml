import QtQuick
import Game

// A sheet to choose from, with more things than fit.
Rectangle {
    id: page

    property int marked: 2

    width: 1080
    height: 1920
    color: Theme.secondary

    ChooserSheet {
        caption: "带什么吃的？"
        closeMsg: "NoMsg"
        items: Array.from({ length: 50 }, (_, i) => ({ id: i + 1, icon: "Sprites/40003/Dishes/Dish_" + (52001 + i % 4), name: ["柠檬红茶", "外婆的冰红茶", "草莓奶昔", "饼干拿铁"][i % 4], count: i % 5 }))
        marked: page.marked
        hint: "营业前吃，今天多开 [f56b0e]18[-] 秒"
        tileMsg: "marked"
        takeMsg: "NoMsg"
    }
}
