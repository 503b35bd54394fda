import QtQuick
import Game

// Drops of hot fat that jump from a grill.
Item {
    id: sizzle

    property real reach: 70

    Repeater {
        model: 5
        Picture {
            id: drop
            required property int index
            property real way: 0
            readonly property real side: (index * 0.41 % 1 - 0.5) * 2
            path: "Sprites/vfx/spark"
            tint: index % 2 ? "#ffd27a" : "#ff8a3c"
            width: 18 + index % 3 * 5
            height: width
            x: side * sizzle.reach * (0.5 + way) - width / 2
            y: -90 * Math.sin(Math.PI * way) * (0.6 + index % 3 * 0.25) - height / 2
            opacity: way > 0 ? 1 - way * way : 0
            SequentialAnimation on way {
                loops: Animation.Infinite
                PauseAnimation { duration: 130 * drop.index }
                NumberAnimation { from: 0; to: 1; duration: 420; easing.type: Easing.OutSine }
                PropertyAction { value: 0 }
                PauseAnimation { duration: 130 * (5 - drop.index) }
            }
        }
    }
}
