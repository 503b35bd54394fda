import QtQuick
import Game

// The friend, breathing.
RoleImage {
    anchors.fill: parent
    peopleId: 19999
    transformOrigin: Item.Bottom
    SequentialAnimation on scale {
        loops: Animation.Infinite
        NumberAnimation { to: 1.02; duration: 1500; easing.type: Easing.InOutSine }
        NumberAnimation { to: 1; duration: 1500; easing.type: Easing.InOutSine }
    }
}
