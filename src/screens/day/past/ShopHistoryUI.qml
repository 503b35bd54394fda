import QtQuick
import Game

ShopHistoryWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        caption: Ui.text("pastDays_caption")
        closeMsg: "BtnCloseShopHistoryMsg"

        ScrollArea {
            width: parent.width
            height: view.height - 820
            Column {
                objectName: "instanceListGrid"
                width: parent.width
                spacing: 14
                Repeater {
                    model: view.days
                    TapCard {
                        id: row
                        required property var modelData
                        objectName: modelData.name
                        width: parent?.width ?? 0
                        height: 116
                        Picture { x: 20; anchors.verticalCenter: parent.verticalCenter; width: 72; height: 72; path: "Atlas/Common/icon_calendar" }
                        GameText { objectName: "instanceName"; x: 112; height: parent.height; tagged: row.modelData.name; font.bold: true }
                        Picture { anchors { right: stars.left; rightMargin: 10; verticalCenter: parent.verticalCenter } width: 52; height: 52; path: row.modelData.count > 0 ? "Atlas/Common/star" : "Atlas/Common/star_empty" }
                        GameText { id: stars; objectName: "stars"; anchors { right: parent.right; rightMargin: 36 } height: parent.height; tagged: row.modelData.stars; color: Theme.inkSoft }
                        onTapped: view.Open(row.modelData.name)
                    }
                }
            }
        }
    }
}
