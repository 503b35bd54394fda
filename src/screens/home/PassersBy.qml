import QtQuick
import Game

// The street goes by, one guest after another; they stop to admire the shop. Nobody is cut: who reaches a side fades.
Item {
    id: street

    required property list<int> guests // their numbers
    readonly property real pace: 0.13 // design pixels a millisecond

    RoleImage {
        id: person

        property bool walking: false

        function setOut() {
            const toRight = Math.random() < 0.5
            const end = street.width - width
            const stop = end * (0.2 + 0.6 * Math.random())
            x = toRight ? 0 : end
            there.to = stop
            there.duration = Math.abs(stop - x) / street.pace
            away.to = toRight ? end : 0
            away.duration = Math.abs(away.to - stop) / street.pace
            rest.duration = 1000 + 5000 * Math.random()
            peopleId = street.guests[Math.floor(Math.random() * street.guests.length)]
            emotion = 0
            way.restart()
        }

        width: height * 0.68
        height: street.height
        opacity: Math.min(x, street.width - width - x) / 60
        anchors.bottom: parent.bottom
        transformOrigin: Item.Bottom
        Component.onCompleted: setOut()

        SequentialAnimation on rotation {
            running: person.walking
            loops: Animation.Infinite
            alwaysRunToEnd: true
            NumberAnimation { to: 2.5; duration: 150; easing.type: Easing.OutSine }
            NumberAnimation { to: -2.5; duration: 300; easing.type: Easing.InOutSine }
            NumberAnimation { to: 0; duration: 150; easing.type: Easing.InSine }
        }
        Picture {
            id: heart
            path: "Sprites/vfx/heart"
            tint: Theme.danger
            width: 64
            height: 64
            x: (parent.width - width) / 2
            opacity: 0
        }
    }
    SequentialAnimation {
        id: way
        PropertyAction { target: person; property: "walking"; value: true }
        NumberAnimation { id: there; target: person; property: "x" }
        PropertyAction { target: person; property: "walking"; value: false }
        PropertyAction { target: person; property: "emotion"; value: 4 }
        ParallelAnimation {
            NumberAnimation { target: heart; property: "opacity"; from: 1; to: 0; duration: 1800; easing.type: Easing.InCubic }
            NumberAnimation { target: heart; property: "y"; from: -20; to: -150; duration: 1800; easing.type: Easing.OutCubic }
        }
        PropertyAction { target: person; property: "walking"; value: true }
        NumberAnimation { id: away; target: person; property: "x" }
        PauseAnimation { id: rest }
        ScriptAction { script: Qt.callLater(person.setOut) }
    }
}
