import QtQuick
import Game

NPCLogWrapper {
    id: view

    Blocker {}
    Sheet {
        anchors.centerIn: parent
        width: 980
        caption: Ui.text("npc_diary")
        tint: Theme.secondary
        closeMsg: "BtnCloseNPCLogMsg"
        LifeLines { objectName: "log"; width: parent.width; height: view.height - 760; log: view.lines }
        Item { width: 1; height: Theme.margin }
    }
}
