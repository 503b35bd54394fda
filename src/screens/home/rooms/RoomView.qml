import QtQuick
import Game

// A room of the player's home with the pieces that have been bought for it.
RoomDecoMgr {
    id: view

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

    Item { // what comes new is looked at from nearby
        id: sight
        readonly property var piece: view.lookedAt >= 0 ? view.pieces[view.room][view.lookedAt] : null
        readonly property real middleX: piece ? piece[1] + piece[3] / 2 : width / 2
        readonly property real middleY: piece ? piece[2] + piece[4] / 2 : height / 2
        width: parent.width
        height: parent.height
        scale: piece ? 1.4 : 1
        x: piece ? (width / 2 - middleX) * 0.7 : 0
        y: piece ? (height / 2 - middleY) * 0.7 : 0
        Behavior on scale { NumberAnimation { duration: 500; easing.type: Easing.InOutQuad } }
        Behavior on x { NumberAnimation { duration: 500; easing.type: Easing.InOutQuad } }
        Behavior on y { NumberAnimation { duration: 500; easing.type: Easing.InOutQuad } }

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
                id: thing
                required property var modelData
                required property int index
                readonly property bool isNew: index === view.lookedAt
                opacity: index < view.owned ? 1 : 0.17
                Behavior on opacity { NumberAnimation { duration: 2 * Theme.calm } }
                x: modelData[1]
                y: modelData[2]
                width: modelData[3]
                height: modelData[4]
                path: "Sprites/home/" + view.name + "_" + modelData[0]
                transformOrigin: Item.Bottom
                SequentialAnimation on scale {
                    running: thing.isNew
                    NumberAnimation { from: 0.6; to: 1.12; duration: Theme.calm; easing.type: Easing.OutQuad }
                    NumberAnimation { to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
                }
                Loader { active: thing.isNew; anchors.centerIn: parent; source: "../../../gui/effects/vfx_exlode.qml" }
            }
        }
    }
}
