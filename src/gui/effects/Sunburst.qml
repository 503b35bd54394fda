import QtQuick
import QtQuick.Shapes
import Game

// Slowly turning rays behind something to be proud of.
Item {
    id: burst

    property color tint: "#66ffe9a8"

    Repeater {
        model: 12
        Shape {
            id: ray
            required property int index
            anchors.fill: parent
            rotation: index * 30
            ShapePath {
                strokeWidth: -1
                fillColor: burst.tint
                startX: ray.width / 2
                startY: ray.height / 2
                PathLine { x: ray.width * 0.44; y: 0 }
                PathLine { x: ray.width * 0.56; y: 0 }
            }
        }
    }
    RotationAnimation on rotation { from: 0; to: 360; duration: 24000; loops: Animation.Infinite }
}
