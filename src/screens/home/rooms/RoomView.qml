import QtQuick
import Game

// A room of the player's home with the pieces that have been bought for it.
Item {
    id: view

    property int room: 0
    property int owned: 0
    readonly property string name: ["living", "kitchen", "bedroom", "workroom", "bathroom"][room]
    // In buying order: name, left, top, width, height.
    readonly property var pieces: [
        [["sofa", 260, 640, 560, 350], ["table", 240, 960, 600, 300], ["tv", 10, 478, 270, 470], ["shelf", 820, 290, 250, 650], ["pictures", 330, 90, 420, 500], ["lamp", 760, 480, 120, 500]],
        [["stove", 300, 560, 480, 400], ["fridge", 790, 360, 260, 600], ["hood", 300, 180, 480, 390], ["cupboard", 20, 220, 260, 740], ["dining", 250, 930, 580, 340]],
        [["bed", 240, 560, 600, 460], ["wardrobe", 820, 300, 250, 660], ["mirror", 14, 380, 240, 580], ["window", 330, 70, 420, 470], ["rug", 250, 1010, 580, 270]],
        [["desk", 250, 560, 580, 430], ["chair", 430, 840, 220, 400], ["cookbooks", 820, 280, 250, 680], ["board", 290, 120, 500, 400], ["trophies", 10, 350, 250, 610]],
        [["tub", 240, 620, 600, 380], ["basin", 20, 300, 230, 660], ["washer", 830, 560, 230, 400], ["shower", 330, 100, 440, 480], ["plants", 240, 1000, 600, 270]]
    ]

    objectName: "rooms"
    x: -540
    y: -870
    width: 1080
    height: 1300

    Repeater { // wall and floor go on above and below
        model: 3
        Picture {
            required property int index
            y: (index - 1) * 1300
            width: 1080
            height: 1300
            path: "Sprites/home/" + view.name
            mirrorVertically: index !== 1
        }
    }
    Repeater {
        model: view.pieces[view.room]
        Picture { // what is still to come shows faintly
            required property var modelData
            required property int index
            opacity: index < view.owned ? 1 : 0.17
            Behavior on opacity { NumberAnimation { duration: 2 * Theme.calm } }
            x: modelData[1]
            y: modelData[2]
            width: modelData[3]
            height: modelData[4]
            path: "Sprites/home/" + view.name + "_" + modelData[0]
        }
    }
}
