import QtQuick
import QtQuick.Shapes
import Game

// A ring that fills clockwise from the top, 0 to 1.
Item {
    id: ring

    property real value: 0
    property color tint: Theme.good
    property real thickness: width * 0.16

    implicitWidth: 120
    implicitHeight: 120

    Rectangle {
        anchors.fill: parent
        radius: width / 2
        color: "transparent"
        border { width: ring.thickness; color: "#66fff6e6" }
    }
    Shape {
        anchors.fill: parent
        visible: ring.value > 0
        layer { enabled: true; samples: 4 }
        ShapePath {
            strokeColor: ring.tint
            strokeWidth: ring.thickness * 0.8
            fillColor: "transparent"
            capStyle: ShapePath.RoundCap
            PathAngleArc {
                centerX: ring.width / 2
                centerY: ring.height / 2
                radiusX: (ring.width - ring.thickness) / 2
                radiusY: radiusX
                startAngle: -90
                sweepAngle: 360 * Math.max(0, Math.min(1, ring.value))
            }
        }
    }
}
