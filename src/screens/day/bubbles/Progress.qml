import QtQuick
import Game

// The ring over an appliance that is working: it fills in green until the food is ready, then in yellow until it burns.
// Also the ring over an ingredient's place, which fills in green until a delivery arrives.
ProgressWrapper {
    id: view

    readonly property string colour: green ? "green" : "yellow"

    width: 84
    height: 84

    Picture { objectName: "productBg"; anchors.fill: parent; path: "Atlas/Common/circle_pbar_bg_" + view.colour }
    RadialFill {
        objectName: "productionSprite"
        anchors.fill: parent
        path: "Atlas/Common/circle_pbar_" + view.colour
        amount: view.amount
    }
}
