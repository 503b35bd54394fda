import QtQuick
import Game

// A soft shadow below a rounded box; plain rectangles, so that it shows without a GPU too.
Item {
    id: shadow

    property real radius: Theme.radius
    property real depth: 12

    anchors.fill: parent
    z: -1
    Repeater {
        model: 3
        Rectangle {
            required property int index
            readonly property real spread: index * shadow.depth / 3
            x: -spread / 2
            y: shadow.depth / 2 - spread / 4
            width: shadow.width + spread
            height: shadow.height + spread
            radius: shadow.radius + spread / 2
            color: "#6b3d1d"
            opacity: 0.07
        }
    }
}
