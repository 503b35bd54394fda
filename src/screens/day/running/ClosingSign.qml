import QtQuick
import Game

// Swings down from the upper edge when the day is over.
Item {
    id: sign

    required property bool closed

    width: 620
    height: 640
    x: (parent.width - width) / 2
    y: closed ? 0 : -height
    visible: y > -height
    transformOrigin: Item.Top
    Behavior on y { NumberAnimation { duration: 2 * Theme.calm; easing.type: Easing.OutBounce } }
    SequentialAnimation on rotation {
        running: sign.closed
        NumberAnimation { from: 0; to: 5; duration: Theme.calm; easing.type: Easing.OutSine }
        NumberAnimation { to: -3; duration: Theme.calm; easing.type: Easing.InOutSine }
        NumberAnimation { to: 0; duration: Theme.calm; easing.type: Easing.InOutSine }
    }

    Rectangle { x: 120; width: 12; height: 440; color: Theme.woodDark }
    Rectangle { x: parent.width - 132; width: 12; height: 440; color: Theme.woodDark }
    Rectangle {
        y: 400
        width: parent.width
        height: 230
        radius: Theme.radiusLarge
        gradient: Gradient {
            GradientStop { position: 0; color: Qt.lighter(Theme.wood, 1.15) }
            GradientStop { position: 1; color: Theme.wood }
        }
        border { width: 12; color: Theme.woodDark }
        SoftShadow { radius: Theme.radiusLarge; depth: 30 }
        GameText {
            anchors.centerIn: parent
            key: "battle_closed"
            outlined: true
            font { pixelSize: 1.3 * Theme.textHuge; bold: true }
        }
    }
}
