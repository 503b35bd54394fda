import QtQuick
import Game

// A person who bobs and sways while walking.
Item {
    id: body

    property bool walking: false
    property real leap: 0
    property real step: 0 // 0..1 of a stride

    objectName: "body"
    transform: [
        Translate { y: -Math.abs(Math.sin(body.step * Math.PI * 2)) * body.height * 0.026 - body.leap },
        Rotation { origin { x: body.width / 2; y: body.height } angle: Math.sin(body.step * Math.PI * 2) * 2.5 }
    ]

    WorldRole {
        objectName: "role"
        anchors.fill: parent
        transformOrigin: Item.Bottom
    }
    NumberAnimation on step {
        running: body.walking
        from: 0; to: 1
        duration: 420
        loops: Animation.Infinite
        alwaysRunToEnd: true
    }
}
