import QtQuick
import QtQuick.Shapes
import Game

// Slowly turning rays behind something to be proud of, fading towards their ends.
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
                fillGradient: RadialGradient {
                    centerX: burst.width / 2
                    centerY: burst.height / 2
                    centerRadius: burst.height / 2
                    focalX: centerX
                    focalY: centerY
                    GradientStop { position: 0; color: burst.tint }
                    GradientStop { position: 0.5; color: burst.tint }
                    GradientStop { position: 1; color: Qt.alpha(burst.tint, 0) }
                }
                startX: ray.width / 2
                startY: ray.height / 2
                PathLine { x: ray.width * 0.44; y: 0 }
                PathLine { x: ray.width * 0.56; y: 0 }
            }
        }
    }
    RotationAnimation on rotation { from: 0; to: 360; duration: 24000; loops: Animation.Infinite }
}
