import QtQuick
import Game

// One of a guest's coins: pops up, and spins on its way.
Picture {
    id: coin

    property real turn: 0

    width: 62
    height: 62
    path: "Sprites/vfx/coin"
    z: 100
    transform: Scale { origin.x: coin.width / 2; xScale: 0.35 + 0.65 * Math.abs(Math.cos(coin.turn * Math.PI)) }
    NumberAnimation on turn { from: 0; to: 4; duration: 2500 }
    NumberAnimation on scale { from: 0; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
}
