import QtQuick
import Game

// Every regional food by its region; a tap tells more about it.
Item {
    id: chooser

    required property CreatePlayerRoleWrapper view

    Blocker { onClicked: chooser.view.HideChooseFavorite() }
    Sheet {
        objectName: "chooseFavoriteGroup"
        anchors.centerIn: parent
        width: 1030
        caption: Ui.text("ui_click2Choose")
        tint: Theme.rose
        Row {
            spacing: Theme.gap
            ScrollArea {
                width: 216
                height: 1180
                Column {
                    spacing: 14
                    Repeater {
                        model: chooser.view.dishRegion
                        SoftButton {
                            required property var modelData
                            objectName: "region" + modelData.id
                            width: 204
                            kind: modelData.id === chooser.view.selectedFoodRegion ? "primary" : "quiet"
                            text: modelData.name
                            fontSize: Theme.text
                            msg: "ClickSkillTypeMsg"
                            value: modelData.id
                        }
                    }
                }
            }
            ScrollArea {
                id: shelf
                width: 674
                height: 1180
                Connections { target: chooser.view; function onFoodsChanged() { shelf.toStart() } }
                Grid {
                    columns: 2
                    spacing: 18
                    Repeater {
                        model: chooser.view.dishes
                        Card {
                            id: food
                            required property var modelData
                            objectName: "food" + modelData.id
                            width: 326
                            height: 286
                            selected: modelData.id === chooser.view.currentFavoriteDish.id
                            scale: tap.pressed ? 0.95 : 1
                            Picture { anchors.horizontalCenter: parent.horizontalCenter; y: 24; width: 160; height: 160; path: food.modelData.icon }
                            GameText {
                                anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 10 }
                                height: 84
                                tagged: food.modelData.name
                                horizontalAlignment: Text.AlignHCenter
                                wrapMode: Text.Wrap
                                maximumLineCount: 2
                                elide: Text.ElideRight
                                fontSizeMode: Text.Fit
                                minimumPixelSize: Theme.textTiny
                                font { pixelSize: Theme.text; bold: true }
                            }
                            Press { id: tap; msg: "BagClickItemMsg"; value: food.modelData.id }
                        }
                    }
                }
            }
        }
    }
    Loader {
        anchors.fill: parent
        active: chooser.view.foodDetailShown
        sourceComponent: Item {
            readonly property var about: chooser.view.foodDetail
            Blocker {}
            Sheet {
                objectName: "foodDetailGroup"
                anchors.centerIn: parent
                caption: parent.about.name ?? ""
                closeMsg: "CancelFavoriteFoodMsg"
                tint: Theme.rose
                Picture { anchors.horizontalCenter: parent.horizontalCenter; width: 260; height: 260; path: chooser.view.foodDetail.icon ?? "" }
                Column {
                    width: parent.width
                    spacing: Theme.gap
                    bottomPadding: Theme.margin
                    GameText { width: parent.width; tagged: chooser.view.foodDetail.category ?? ""; horizontalAlignment: Text.AlignHCenter; color: Theme.inkSoft }
                    GameText { width: parent.width; tagged: chooser.view.foodDetail.desc ?? ""; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; lineHeight: 1.2; font.pixelSize: Theme.textLarge }
                    GameText { width: parent.width; tagged: chooser.view.foodDetail.effect ?? ""; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
                }
                MsgButton { anchors.horizontalCenter: parent.horizontalCenter; msg: "ConfirmFavoriteFoodMsg"; text: Ui.text("cp_favoriteThis"); width: 520 }
            }
        }
    }
}
