import QtQuick
import Game

// Hangs over a queue: the heads of those who wait, the next one in front, and their number.
CustomerQueueItem {
    id: badge

    width: 252
    height: 54
    onRefreshed: label.pulse()

    Rectangle {
        anchors.fill: parent
        radius: height / 2
        color: Theme.card
        opacity: badge.count > 0 ? 0.95 : 0.7
        border { width: 4; color: badge.count > 4 ? Theme.danger : Theme.line }
    }
    Item {
        id: heads
        objectName: "itemContainer"
        x: 2
        width: badge.count > 0 ? 54 + 10 * Math.min(badge.count - 1, 5) : 0
        height: parent.height
        Repeater {
            model: Math.min(badge.count, 6)
            Rectangle {
                required property int index
                z: -index
                x: index * 10
                y: index === 0 ? 1 : 6
                width: index === 0 ? 52 : 42
                height: width
                radius: width / 2
                color: index === 0 ? Theme.air : Qt.lighter(Theme.wood, 1 + index * 0.12)
                border { width: 3; color: Theme.card }
            }
        }
        RoleImage {
            objectName: "avatar"
            visible: badge.count > 0 && badge.firstCustomer >= 0
            x: 3
            y: 3
            width: 48
            height: 48
            framing: RoleImage.Portrait
            paintedAside: true
            peopleId: badge.firstCustomer
        }
    }
    PulseText {
        id: label
        objectName: "peopleInQueueLb"
        anchors {
            left: heads.right
            right: parent.right
            leftMargin: 8
            rightMargin: 14
            top: parent.top
            bottom: parent.bottom
        }
        tagged: badge.text
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 16
        font { pixelSize: Theme.textTiny; bold: true }
    }
}
