import QtQuick
import Game

// The shop's striped awning, rolled down over everything.
SwitchingMask {
    id: awning

    Row {
        y: (awning.closed - 1) * (awning.height + 100)
        Repeater {
            model: 9
            Item {
                id: stripe
                required property int index
                readonly property color tint: index % 2 ? Theme.paper : Theme.danger
                width: awning.width / 9
                height: awning.height
                Rectangle {
                    anchors { fill: parent; bottomMargin: -90 }
                    radius: width / 2
                    color: Qt.darker(stripe.tint, 1.12)
                }
                Rectangle {
                    anchors { fill: parent; topMargin: -90; bottomMargin: -70 }
                    radius: width / 2
                    gradient: Gradient {
                        GradientStop { position: 0; color: stripe.tint }
                        GradientStop { position: 0.9; color: stripe.tint }
                        GradientStop { position: 1; color: Qt.darker(stripe.tint, 1.1) }
                    }
                }
            }
        }
    }
    MaskEmblem { closed: awning.closed }
}
