import QtQuick
import Game

// Who works here, and where.
PageSheet {
    id: page

    readonly property CompanyPage company: home.company

    caption: "mf_tab2"

    component Seat: Card {
        width: (page.sheetWidth - Theme.gap) / 2
        height: Math.max(330, Math.min(560, (page.sheetHeight - 560) / 2)) // tall phones show more of people
    }

    GameText { key: "home_shops"; font { pixelSize: Theme.textLarge; bold: true } }
    Repeater {
        model: page.company.shops
        Card {
            id: shop
            required property var modelData
            width: page.sheetWidth
            height: 316
            Picture { x: 18; anchors.verticalCenter: parent.verticalCenter; width: 374; height: 280; path: shop.modelData.picture }
            Column {
                x: 424
                width: parent.width - x - Theme.gap
                anchors.verticalCenter: parent.verticalCenter
                spacing: 18
                GameText { text: shop.modelData.name + "  Lv" + shop.modelData.level; width: parent.width; elide: Text.ElideRight; font { pixelSize: Theme.textLarge; bold: true } }
                StarRow { count: shop.modelData.stars; size: 60 }
                GameText { tagged: Ui.text("home_monthIncome").replace("{0}", shop.modelData.income); color: Theme.inkSoft }
            }
            Press { msg: "ShopSelectedMsg"; value: shop.modelData.id }
        }
    }
    Item {
        width: page.sheetWidth
        height: 92
        GameText { tagged: Ui.text("home_staff").replace("{0}", page.company.staffCount); anchors.verticalCenter: parent.verticalCenter; font { pixelSize: Theme.textLarge; bold: true } }
        MsgButton {
            visible: !page.home.closed.includes(msg)
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            msg: "ShowPeopleDBMsg"
            key: "home_talents"
            icon: "Atlas/Common/icon_recruit"
            kind: "secondary"
            width: 340
            height: 88
        }
    }
    Grid {
        columns: 2
        spacing: Theme.gap
        Repeater {
            model: page.company.staff
            Seat {
                id: employee
                required property int index
                required property var modelData
                objectName: "MyEmployee_" + index
                Rectangle { anchors { horizontalCenter: figure.horizontalCenter; bottom: figure.bottom; bottomMargin: -8 } width: 170; height: 34; radius: 17; color: Theme.paperShade }
                RoleImage {
                    id: figure
                    x: 4
                    y: 20
                    width: 200 + (height - 290) * 0.3
                    height: employee.height - 40
                    person: employee.modelData.person
                    emotion: employee.modelData.emotion
                }
                Column {
                    x: figure.width + 12
                    width: parent.width - x - 14
                    anchors.verticalCenter: parent.verticalCenter
                    spacing: 8
                    GameText { text: employee.modelData.name; width: parent.width; elide: Text.ElideRight; font { pixelSize: Theme.textLarge; bold: true } }
                    GameText { text: employee.modelData.mood; width: parent.width; wrapMode: Text.Wrap; maximumLineCount: 2; elide: Text.ElideRight; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
                    GameText { visible: employee.modelData.salary > 0; tagged: Ui.text("home_salary").replace("{0}", employee.modelData.salary); width: parent.width; fontSizeMode: Text.HorizontalFit; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
                }
                Press { msg: "SelectEmployeeMsg"; value: employee.modelData.id }
            }
        }
        Seat { // the next one to come
            color: Theme.paperShade
            Picture { anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 36 } width: 130; height: parent.height - 200; path: "Atlas/Common/icon_recruit" }
            MsgButton {
                anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 28 }
                width: parent.width - 60
                msg: "TryNewEmployeeMsg"
                kind: "secondary"
                fontSize: text.length > 14 ? Theme.textSmall : Theme.text
                text: page.company.recruiting
            }
        }
    }
}
