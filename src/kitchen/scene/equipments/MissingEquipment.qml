import Game

KitchenItem {
    id: missing

    property string picture

    Picture {
        anchors.fill: parent
        path: missing.picture
        tint: "#8a6a50"
        opacity: 0.14
    }
}
