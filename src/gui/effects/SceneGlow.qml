import QtQuick
import Game

// Warm light over a part of a scene: a lamp, the sun, a shop window.
Picture {
    id: glow

    property bool bBlink: false
    property real maxGlowFactor: 1

    path: "Sprites/vfx/glow"
    tint: Theme.gold
    opacity: maxGlowFactor
    SequentialAnimation on opacity {
        running: glow.bBlink && glow.visible
        loops: Animation.Infinite
        NumberAnimation { from: 0; to: glow.maxGlowFactor; duration: 1000 }
        NumberAnimation { from: glow.maxGlowFactor; to: 0; duration: 1000 }
    }
}
