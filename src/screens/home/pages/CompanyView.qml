import QtQuick
import Game

// Who works here, and where.
PageSheet {
    id: page

    readonly property CompanyPage company: home.company

    caption: "mf_tab2"

    GameText { key: "home_shops"; font { pixelSize: Theme.textLarge; bold: true } }
    Repeater {
        model: page.company.shops
        Card {
            id: shop
            required property var modelData
            width: page.sheetWidth
            height: 216
            Picture { x: 18; anchors.verticalCenter: parent.verticalCenter; width: 240; height: 180; path: shop.modelData.picture }
            Column {
                x: 282
                anchors.verticalCenter: parent.verticalCenter
                spacing: 8
                GameText { text: shop.modelData.name + "  Lv" + shop.modelData.level; font { pixelSize: Theme.textLarge; bold: true } }
                StarRow { count: shop.modelData.stars; size: 44 }
                GameText { tagged: Ui.text("home_monthIncome").replace("{0}", shop.modelData.income); color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
            }
            Press { onTapped: GuiMsg.send("ShopSelectedMsg", shop.modelData.id) }
        }
    }
    GameText { tagged: Ui.text("home_staff").replace("{0}", page.company.staffCount); font { pixelSize: Theme.textLarge; bold: true } }
    Grid {
        columns: 2
        spacing: Theme.gap
        Repeater {
            model: page.company.staff
            Card {
                id: employee
                required property int index
                required property var modelData
                objectName: "MyEmployee_" + index
                width: (page.sheetWidth - Theme.gap) / 2
                height: 200
                AvatarFrame {
                    x: 18
                    anchors.verticalCenter: parent.verticalCenter
                    width: 160
                    height: 160
                    RoleImage { anchors.fill: parent; framing: RoleImage.Portrait; person: employee.modelData.person; emotion: employee.modelData.emotion }
                }
                Column {
                    x: 194
                    width: parent.width - x - 14
                    anchors.verticalCenter: parent.verticalCenter
                    GameText { text: employee.modelData.name; width: parent.width; elide: Text.ElideRight; font { pixelSize: Theme.text; bold: true } }
                    GameText { text: employee.modelData.mood; width: parent.width; elide: Text.ElideRight; color: Theme.inkSoft; font.pixelSize: Theme.textSmall }
                    GameText { visible: employee.modelData.salary > 0; tagged: Ui.text("home_salary").replace("{0}", employee.modelData.salary); color: Theme.inkSoft; font.pixelSize: Theme.textTiny }
                }
                Press { onTapped: GuiMsg.send("SelectEmployeeMsg", employee.modelData.id) }
            }
        }
    }
    MsgButton {
        anchors.horizontalCenter: parent.horizontalCenter
        msg: "TryNewEmployeeMsg"
        kind: "secondary"
        icon: "Atlas/Common/icon_recruit"
        text: page.company.recruiting
    }
}
