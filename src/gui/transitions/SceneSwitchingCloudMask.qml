import QtQuick
import Game

// Steam that rolls in from both sides.
SwitchingMask {
    id: cloud

    Repeater {
        model: 2
        Item {
            id: side
            required property int index
            width: cloud.width
            height: cloud.height
            x: (index ? 1 : -1) * (1 - cloud.closed) * cloud.width
            transform: Scale { origin.x: side.width / 2; xScale: side.index ? -1 : 1 }

            Repeater {
                model: 3
                Item {
                    id: bank
                    required property int index
                    readonly property color tint: Qt.lighter("#f3dcc0", 1 + index * 0.05)
                    anchors.fill: parent
                    Rectangle { width: 560 - bank.index * 130; height: parent.height; color: bank.tint }
                    Repeater {
                        model: Math.ceil(cloud.height / 230) + 1
                        Rectangle {
                            required property int index
                            x: 560 - bank.index * 130 - width / 2 + (index % 2 ? 40 : -30)
                            y: index * 230 - height / 2 + bank.index * 90
                            width: 330 + index * 37 % 90
                            height: width
                            radius: width / 2
                            color: bank.tint
                        }
                    }
                }
            }
        }
    }
    MaskEmblem { closed: cloud.closed }
}
