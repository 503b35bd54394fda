import QtQuick
import Game

Picture {
    width: 54
    height: 54
    path: "Sprites/vfx/coin"
    z: 100
}
