import QtQuick
import Game

// The friend, breathing.
RoleImage {
    anchors.fill: parent
    peopleId: 19999
    transformOrigin: Item.Bottom
    Breathing on scale { most: 1.02 }
}
