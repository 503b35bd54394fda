import QtQuick
import Game

Item {
    Page {
        caption: Ui.text("tigerMachine")
        closeMsg: "BtnCloseTigerMachineMsg"
        resources: true
        tint: Theme.rose
        filling: ReelsPage { anchors.fill: parent; inTown: true }
    }
}
