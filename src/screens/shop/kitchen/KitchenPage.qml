import QtQuick
import Game

// The worktop of the next day, and below it what can be done with what was tapped.
ShopKitchenWrapper {
    id: view

    readonly property real extra: height - 1920 // of longer screens
    readonly property var lacking: needs.filter((need) => need.mark === "!").map((need) => need.id)

    onRose: (appliance) => {
        for (let i = 0; i < appliances.length; ++i)
            if (appliances[i].id === appliance)
                standing.itemAt(i).rise()
    }

    Blocker { dark: false; msg: "ShopKitchenClickAtSpaceMsg" }
    Item { objectName: "content"; Item { objectName: "bg"; width: 1156; height: 1736 } } // the help button's place

    Item {
        id: worktop
        y: 58 + view.extra * 0.12
        width: 1080
        height: 1720
        Picture { y: -parent.y; width: 1080; height: 300; fillMode: Image.Stretch; path: view.shopType ? "Sprites/" + view.shopType + "/scene/awning" : "" }
        Picture { anchors.fill: parent; path: view.foreground }
        Item { // the middle of the day's scene
            x: 540
            y: -80
            Repeater { model: view.basics.length; KitchenPlace { required property int index; entry: view.basics[index] } }
            Repeater {
                id: standing
                model: view.appliances.length
                KitchenPlace {
                    required property int index
                    entry: view.appliances[index]
                    msg: "ClickKitchenEquipmentItemMsg"
                    selected: view.part === ShopKitchenWrapper.Appliance && view.selected === entry?.id
                    wanted: view.lacking.includes(entry?.id)
                }
            }
            Repeater {
                model: view.places.length
                KitchenPlace {
                    required property int index
                    entry: view.places[index]
                    msg: "ClickKitchenIngredientItemMsg"
                    selected: view.part === ShopKitchenWrapper.Ingredients && view.selected === entry?.id
                }
            }
        }
        Repeater { // what lies in which compartment
            model: view.kinds
            Rectangle {
                required property int index
                required property string modelData
                x: 208 + 332 * index - width / 2
                y: 1046
                width: kind.implicitWidth + 44
                height: 44
                radius: 22
                color: Theme.card
                border { width: 4; color: Theme.wood }
                GameText { id: kind; anchors.centerIn: parent; tagged: parent.modelData; font { pixelSize: Theme.textTiny; bold: true } }
            }
        }
    }

    Item { objectName: "TopArea"; width: parent.width; height: 150 }
    MsgButton { x: 24; y: 146; width: 124; msg: "CloseUIMsg"; text: "◀"; kind: "quiet" }
    TitleRibbon { anchors.horizontalCenter: parent.horizontalCenter; y: 146; key: "home_kitchen"; text: Ui.text("home_kitchen"); tint: Theme.secondary }

    Panel {
        id: panel
        x: 12
        y: worktop.y + 1104
        width: parent.width - 24
        height: parent.height - y - 16
        margin: 26
        stitched: false

        Loader {
            anchors.fill: parent
            sourceComponent: view.part === ShopKitchenWrapper.Ingredients ? ingredients : view.part === ShopKitchenWrapper.Appliance ? appliance : dishes
        }
    }
    Component { id: dishes; KitchenDishes { kitchen: view } }
    Component { id: ingredients; KitchenChoices { kitchen: view } }
    Component { id: appliance; KitchenAppliance { kitchen: view } }
}
