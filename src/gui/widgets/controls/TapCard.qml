import QtQuick
import Game

// A card that can be tapped: it shrinks while it is pressed, clicks, and sends `msg` with `value` and `place`.
Card {
    id: card

    property string msg
    property var value
    property int place: 0
    property alias sound: tap.sound
    property string tip // shown at a long press, or at a tap that sends nothing
    property string tipTitle
    property bool tappable: true
    readonly property alias held: tap.pressed
    signal tapped

    objectName: msg
    scale: tap.pressed ? 0.95 : 1
    Behavior on scale { NumberAnimation { duration: Theme.quick; easing.type: Easing.OutBack } }
    Press {
        id: tap
        enabled: card.tappable
        msg: card.msg
        value: card.value
        place: card.place
        tip: card.tip
        tipTitle: card.tipTitle
        onTapped: card.tapped()
    }
}
