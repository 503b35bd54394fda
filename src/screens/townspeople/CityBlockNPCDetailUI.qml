import QtQuick
import Game

CityBlockNPCDetailWrapper {
    id: view

    Page {
        id: page
        caption: view.person?.name ?? ""
        tint: view.woman ? Theme.rose : Theme.sky
        closeMsg: "BtnCloseCityNPCDetailMsg"
        tabs: ["info", "dishes", "bag", "relations", "log"].map((name) => Ui.text("npc_tab_" + name))
        tab: view.tab
        tabMsg: "NPCPageMsg"

        filling: [
            Loader {
                anchors.fill: parent
                sourceComponent: [about, dishes, bag, bonds, log][view.tab]
            }
        ]
        foot: [
            MsgButton { msg: "FollowNPCMsg"; key: view.followed ? "npc_unfollow" : "npc_follow"; icon: view.followed ? "Atlas/Common/heart_broken" : "Atlas/Common/heart"; kind: view.followed ? "quiet" : "primary"; width: 440 },
            MsgButton { msg: "ShowNPCLogMsg"; key: "npc_tab_log"; icon: "Atlas/Common/icon_diary"; kind: "secondary"; width: 440 }
        ]
    }

    Component { id: about; TownspersonFacts { view: view } }
    Component {
        id: dishes
        CategoryBrowser {
            objectName: "dishes"
            categories: view.kinds
            category: view.kind
            categoryMsg: "ClickSkillTypeMsg"
            items: view.dishes
            columns: 1
            tile: DishCard {}
            empty: Ui.text("npc_noDish")
        }
    }
    Component {
        id: bag
        Item {
            ItemList { objectName: "bag"; anchors.fill: parent; topMargin: 14; rows: view.items; columns: 4; row: ItemTile {} }
            GameText { objectName: "lb_emptyBag"; visible: view.items.length === 0; anchors.centerIn: parent; key: "npc_emptyBag"; color: Theme.inkSoft }
        }
    }
    Component {
        id: bonds
        Item {
            ItemList { objectName: "bonds"; anchors.fill: parent; groups: view.bonds; columns: 4; row: FaceTile {} }
            GameText { visible: view.bonds.length === 0; anchors.centerIn: parent; key: "npc_alone"; color: Theme.inkSoft }
        }
    }
    Component { id: log; LifeLines { objectName: "log"; log: view.log } }

    Loader { // a skill that was tapped
        anchors.fill: parent
        active: view.skillName !== ""
        sourceComponent: Item {
            Blocker {}
            Sheet {
                anchors.centerIn: parent
                caption: view.skillName
                tint: Theme.secondary
                closeMsg: "HideSkillMsg"
                GameText { objectName: "skillEffect"; width: parent.width; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap; tagged: view.skillEffect }
                Item { width: 1; height: Theme.margin }
            }
        }
    }
}
