import QtQuick
import Game

// Faint dishes that drift up behind a calm screen.
Item {
    id: sky

    readonly property var pictures: ["Dish_52001", "Dish_52002", "Dish_52003", "Dish_52004"]

    property real drift: 1

    clip: true
    NumberAnimation on drift { from: 1; to: 0; duration: 50000; loops: Animation.Infinite }
    Repeater {
        model: 12
        Picture {
            required property int index
            readonly property real lane: (index * 5 % 12) / 12
            x: lane * (sky.width + 60) - 60
            width: 110 + index % 3 * 30
            height: width
            path: "Sprites/40003/Dishes/" + sky.pictures[index % sky.pictures.length]
            opacity: 0.22
            rotation: index % 2 ? 14 : -14
            y: ((1 - index / 12 + sky.drift) % 1) * (sky.height + 200) - 200
        }
    }
}
