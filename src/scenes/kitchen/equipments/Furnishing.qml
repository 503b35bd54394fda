import Game

KitchenItem {
    id: thing

    property string picture

    Picture {
        anchors.fill: parent
        path: thing.picture
    }
}
