import QtQuick
import Game

// A round window for a face; its content is drawn on a soft disc.
Item {
    id: frame

    property color tint: Theme.air
    default property alias face: disc.data

    implicitWidth: 180
    implicitHeight: 180
    SoftShadow { radius: frame.width / 2 }
    Rectangle {
        anchors.fill: parent
        radius: width / 2
        gradient: Gradient {
            GradientStop { position: 0; color: Qt.lighter(frame.tint, 1.35) }
            GradientStop { position: 1; color: frame.tint }
        }
    }
    Item { id: disc; anchors { fill: parent; margins: 8 } }
    Rectangle {
        anchors.fill: parent
        radius: width / 2
        color: "transparent"
        border { width: 8; color: Theme.card }
    }
}
