import QtQuick
import Game

// The pieces that screens are built of: things, prices, dishes.
Rectangle {
    id: page
    width: 1080
    height: 1920
    color: Theme.paperShade

    readonly property var things: [
        { id: 1, icon: "Sprites/40003/Dishes/Dish_52001", name: "柠檬红茶", count: 3 },
        { id: 2, icon: "Atlas/Custom/icon_item_gift", name: "外婆的神秘大礼包", note: "还有 2 天", ribbon: "新品" },
        { id: 3, icon: "Atlas/Common/icon_item_recipe", name: "奶昔食谱", price: 1200, price2: 5 },
        { id: 4, icon: "Atlas/Custom/icon_item_voucher", name: "Very Long Lemongrass Ginger Punch", price: 80, dim: true }
    ]

    Column {
        x: 40
        y: 40
        width: page.width - 80
        spacing: 30
        Row {
            spacing: 16
            Repeater { model: page.things; ItemTile { required property var modelData; entry: modelData; width: 238; msg: "NoMsg"; selected: entry.id === 1 } }
        }
    }
}
