import QtQuick
import Game

// A room of the player's home.
Item {
    x: -540
    y: -740
    width: 1080
    height: 1300

    Rectangle { x: -1; y: -600; width: 1082; height: 800; color: "#fde9c4" }
    Picture { anchors.fill: parent; path: "Sprites/home/living" }
    Picture { x: 260; y: 640; width: 560; height: 350; path: "Sprites/home/living_sofa" }
}
