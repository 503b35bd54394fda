import QtQuick
import Game

TestListFrameWrapper {
    id: view

    Page {
        caption: "Lists"
        closeMsg: "ClostTestMsg"
        tint: Theme.quiet
        tabMsg: "SwitchTestTabMsg"
        tab: view.tab
        tabs: ["1-20", "20-1", "-"]
        filling: ItemList {
            anchors.fill: parent
            groups: view.numbers.groups
            row: Card {
                property var entry
                implicitHeight: 120
                GameText { anchors.centerIn: parent; tagged: parent.entry ?? "" }
            }
        }
    }
}
