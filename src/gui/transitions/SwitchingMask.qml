import QtQuick
import Game

// Base of the masks behind which scenes change: `closed` goes from 0, nothing is covered, to 1, everything is.
Item {
    property real closed: gauge.opacity

    anchors.fill: parent
    clip: true

    MouseArea { anchors.fill: parent }
    Item { id: gauge; opacity: 0 } // carries the tweens' value
    Clips {
        Clip {
            name: "SwitchingIn"
            Tween { target: gauge; kind: Tween.Alpha; from: 0; to: 1; duration: 0.7; ease.type: Easing.OutCubic }
        }
        Clip {
            name: "SwitchingOut"
            Tween { target: gauge; kind: Tween.Alpha; from: 1; to: 0; duration: 0.5; ease.type: Easing.InCubic }
        }
    }
}
