import QtQuick
import Game

// The blocks of the town, each a card with a view of it.
CityMapFrameWrapper {
    id: view

    Page {
        caption: view.city
        closeMsg: "BtnCloseCityMapMsg"
        resources: true
        tint: Theme.sky

        Repeater {
            model: view.blocks
            TapCard {
                id: card
                required property var modelData
                required property int index
                objectName: modelData.object
                msg: "Go2CityBlock"
                value: modelData.id
                width: parent.width
                height: 260
                clip: true
                Repeater {
                    model: 3
                    Picture {
                        required property int index
                        x: card.width - 300 - index * 150
                        y: -64 + index % 2 * 30
                        width: 300
                        height: 375
                        path: "City/building" + ["04", "06", "09", "07", "10", "14", "08", "05"][(card.index * 3 + index) % 8]
                    }
                }
                GameText { x: 40; anchors.verticalCenter: parent.verticalCenter; tagged: card.modelData.name; font { pixelSize: Theme.textTitle; bold: true } }
            }
        }
    }
}
