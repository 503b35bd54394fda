import QtQuick
import Game

// The player in each piece that there is for one part.
Card {
    id: wardrobe

    property var clothes: [] // {id, worn, person}; id 0 takes off
    readonly property bool sideways: true // as a ScrollArea: its swipes turn no page

    height: 380
    color: Theme.cardMarked
    ListView {
        id: rail
        objectName: "availableBodyPartsGroup"
        anchors { fill: parent; margins: 24 }
        orientation: ListView.Horizontal
        spacing: 18
        clip: true
        model: wardrobe.clothes
        delegate: BodyPartItem {
            required property var modelData
            objectName: "wearable_" + modelData.id
            width: 250
            y: (rail.height - height) / 2
            itemId: modelData.id
            person: modelData.person
            selected: modelData.worn
        }
    }
    SidewaysWheel { row: rail }
    GameText { visible: rail.count === 0; anchors { fill: parent; margins: 40 } horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; key: "wardrobe_empty"; color: Theme.inkSoft }
}
