import QtQuick
import Game

// The town's map in its four seasons, for the gallery.
Row {
    id: page

    readonly property var scene: Qt.createComponent("../../scenes/cityBlock.qml")

    Repeater {
        model: 4
        Item {
            id: frame
            required property int index
            width: 480
            height: 853
            clip: true
            Item {
                width: 1080
                height: 1920
                scale: frame.width / width
                transformOrigin: Item.TopLeft
                Component.onCompleted: page.scene.createObject(this, { season: frame.index + 1 }).camera.place = Qt.vector3d(8, 11, 0)
            }
        }
    }
}
