import QtQuick
import Game

// The street goes by, one person after another, each with a look of their own; they stop to admire the shop.
Item {
    id: street

    readonly property real pace: 0.13 // design pixels a millisecond

    RoleImage {
        id: person

        property bool walking: false

        function setOut() {
            const toRight = Math.random() < 0.5
            const stop = street.width * (0.1 + 0.6 * Math.random())
            x = toRight ? -width : street.width
            there.to = stop
            there.duration = Math.abs(stop - x) / street.pace
            away.to = toRight ? street.width : -width
            away.duration = Math.abs(away.to - stop) / street.pace
            rest.duration = 1000 + 5000 * Math.random()
            InitRandomImage(Math.random() < 0.5)
            emotion = 0
            way.restart()
        }

        width: 260
        height: 382
        x: -width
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
            x: 98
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
