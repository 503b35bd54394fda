import QtQuick
import Game

// Today's menu, as the board on the counter has it.
Item {
    id: prices

    required property BattleUIFrameWrapper view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: Ui.text("battle_menu")
        closeMsg: "BtnBattleCloseMenuMsg"
        tint: Theme.wood

        ScrollArea {
            width: parent.width
            height: Math.min(1080, rows.height + Theme.gap)
            Column {
                id: rows
                objectName: "priceListGrid"
                width: parent.width
                spacing: 12
                Repeater {
                    model: prices.view.priceRows
                    Item {
                        id: row
                        required property var modelData
                        width: parent.width
                        height: modelData.header ? 72 : 108
                        GameText {
                            visible: row.modelData.header
                            anchors.centerIn: parent
                            tagged: row.modelData.name
                            color: Theme.inkSoft
                            font.bold: true
                        }
                        Card {
                            visible: !row.modelData.header
                            anchors.fill: parent
                            Picture { x: 16; anchors.verticalCenter: parent.verticalCenter; width: 88; height: 88; path: row.modelData.icon ?? "" }
                            GameText { x: 124; width: parent.width - x - 300; height: parent.height; tagged: row.modelData.name; elide: Text.ElideRight; font.bold: true }
                            Picture { anchors { right: parent.right; rightMargin: Theme.margin; verticalCenter: parent.verticalCenter } width: 48; height: 48; path: "Atlas/Common/coin" }
                            GameText {
                                anchors { right: parent.right; rightMargin: Theme.margin + 58 }
                                height: parent.height
                                tagged: row.modelData.price ?? ""
                                font { pixelSize: Theme.textLarge; bold: true }
                            }
                        }
                    }
                }
            }
        }
    }
}
