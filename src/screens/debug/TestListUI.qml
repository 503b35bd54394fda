import QtQuick
import Game

TestListFrameWrapper {
    id: view

    Page {
        id: page
        caption: "Lists"
        closeMsg: "ClostTestMsg"
        tint: Theme.quiet
        tabMsg: "SwitchTestTabMsg"
        tab: view.tab
        tabs: ["1-20", "20-1", "People"]
        filling: ItemList {
            anchors.fill: parent
            header: GameText { objectName: "lb_toggleValue"; height: 80; tagged: page.tabs[view.tab] }
            groups: view.numbers.groups
            row: Card {
                property var entry
                implicitHeight: 120
                GameText { anchors.centerIn: parent; tagged: parent.entry?.name ?? parent.entry ?? "" }
                Loader { // a figure is made only while its line is in sight
                    x: 20
                    height: parent.height
                    width: height
                    active: parent.entry?.person !== undefined
                    sourceComponent: RoleImage { framing: RoleImage.Portrait; person: parent.parent.entry.person }
                }
            }
        }
    }
}
