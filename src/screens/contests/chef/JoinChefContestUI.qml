import QtQuick
import Game

Item {
    id: view

    property int chosen: 0
    function selectPeople(person) { chosen = person }

    Page {
        caption: Ui.text("contest_chefs")
        closeMsg: "CloseContestMsg"
        tint: Theme.danger
        filling: ChefsPage { anchors.fill: parent; chosen: view.chosen }
    }
}
