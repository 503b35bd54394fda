import QtQuick
import Game

Item {
    id: card
    required property var advert
    anchors.fill: parent
}
