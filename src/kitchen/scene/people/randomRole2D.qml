import QtQuick
import Game

// A guest, from the hat down to where the counter hides the rest.
CustomerComp {
    id: guest

    readonly property bool isAngry: expression === 2

    width: 290
    height: 480
    foot: Qt.point(145, 281) // the chin

    Glow {
        shown: guest.inviting
        strong: guest.aimedAt
        anchors.verticalCenterOffset: -40
    }
    Item {
        id: body
        objectName: "body"
        anchors.fill: parent
        transformOrigin: Item.Bottom

        property real step: 0 // 0..1 of a stride
        property real leap: 0
        y: 0
        transform: [
            Translate { y: -Math.abs(Math.sin(body.step * Math.PI * 2)) * 16 - body.leap },
            Rotation { origin { x: body.width / 2; y: body.height } angle: Math.sin(body.step * Math.PI * 2) * 2.5 },
            Translate { id: tremble }
        ]

        WorldRole {
            objectName: "role"
            x: -66
            y: -90
            width: 422
            height: 620
            transformOrigin: Item.Bottom
        }
        NumberAnimation on step {
            running: guest.walking
            from: 0; to: 1
            duration: 420
            loops: Animation.Infinite
            alwaysRunToEnd: true
        }
    }
    SequentialAnimation {
        running: guest.isAngry
        loops: Animation.Infinite
        alwaysRunToEnd: true
        NumberAnimation { target: tremble; property: "x"; to: 3; duration: 45 }
        NumberAnimation { target: tremble; property: "x"; to: -3; duration: 90 }
        NumberAnimation { target: tremble; property: "x"; to: 0; duration: 45 }
        PauseAnimation { duration: 350 }
    }
    Repeater {
        model: guest.isAngry ? [46, 244] : []
        Puffs {
            required property real modelData
            x: modelData
            y: 150
            size: 44
            count: 2
        }
    }
    SequentialAnimation {
        id: joy
        loops: 2
        NumberAnimation { target: body; property: "leap"; to: 46; duration: 170; easing.type: Easing.OutQuad }
        NumberAnimation { target: body; property: "leap"; to: 0; duration: 170; easing.type: Easing.InQuad }
    }
    Burst { id: stars; x: guest.width / 2; y: 150 }
    onServed: {
        joy.restart()
        stars.play()
    }
}
