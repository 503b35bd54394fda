import QtQuick
import Game

// Small pictures that spring from a point: stars and hearts, unless others are set.
Item {
    id: burst

    property var pictures: ["star", "heart", "star", "spark"]
    property int count: 12
    property real reach: 190
    property real way: 1

    function play() {
        flight.restart()
    }

    NumberAnimation {
        id: flight
        target: burst
        property: "way"
        from: 0; to: 1
        duration: 800
        easing.type: Easing.OutCubic
    }
    Repeater {
        model: burst.way < 1 ? burst.count : 0
        Picture {
            required property int index
            readonly property real angle: index * 2.4
            readonly property real distance: burst.way * burst.reach * (0.6 + index % 4 * 0.15)
            path: "Sprites/vfx/" + burst.pictures[index % burst.pictures.length]
            width: 36 + index % 3 * 14
            height: width
            x: Math.cos(angle) * distance - width / 2
            y: Math.sin(angle) * distance - height / 2 + burst.way * burst.way * 60
            rotation: burst.way * 120 * (index % 2 ? 1 : -1)
            opacity: Math.min(1, 2.5 * (1 - burst.way))
        }
    }
}
