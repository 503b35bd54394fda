import QtQuick
import QtQuick.Shapes
import Game

// A little pot that simmers: its lid dances on the steam. Stands for "please wait".
Item {
    id: pot

    property color tint: Theme.danger

    implicitWidth: 300
    implicitHeight: 300

    Item {
        width: 300
        height: 300
        scale: pot.width / 300
        transformOrigin: Item.TopLeft

        Repeater { // steam
            model: 3
            Rectangle {
                id: puff
                required property int index
                x: 92 + index * 44
                width: 34
                height: 34
                radius: 17
                color: "white"
                opacity: 0
                SequentialAnimation {
                    running: pot.visible
                    loops: Animation.Infinite
                    PauseAnimation { duration: puff.index * 350 }
                    ParallelAnimation {
                        NumberAnimation {
                            target: puff
                            property: "y"
                            from: 90
                            to: -10
                            duration: 1050
                            easing.type: Easing.OutSine
                        }
                        NumberAnimation { target: puff; property: "scale"; from: 0.4; to: 1.4; duration: 1050 }
                        SequentialAnimation {
                            NumberAnimation { target: puff; property: "opacity"; from: 0; to: 0.85; duration: 250 }
                            NumberAnimation { target: puff; property: "opacity"; to: 0; duration: 800 }
                        }
                    }
                    PauseAnimation { duration: 700 - puff.index * 350 }
                }
            }
        }
        Rectangle { x: 6; y: 150; width: 288; height: 40; radius: 20; color: Qt.darker(pot.tint, 1.35) } // handles
        Rectangle { // body
            x: 40; y: 122; width: 220; height: 150; radius: 54
            gradient: Gradient {
                GradientStop { position: 0; color: Qt.lighter(pot.tint, 1.18) }
                GradientStop { position: 1; color: pot.tint }
            }
            border { width: 7; color: Qt.darker(pot.tint, 1.35) }
            Rectangle { x: 24; y: 26; width: 16; height: 62; radius: 8; color: "#66ffffff" }
            Rectangle { x: 72; y: 62; width: 16; height: 20; radius: 8; color: Theme.ink } // a face
            Rectangle { x: 132; y: 62; width: 16; height: 20; radius: 8; color: Theme.ink }
            Rectangle { x: 50; y: 84; width: 26; height: 16; radius: 8; color: "#66ffffff" }
            Rectangle { x: 144; y: 84; width: 26; height: 16; radius: 8; color: "#66ffffff" }
            Shape {
                x: 96; y: 80
                ShapePath {
                    strokeColor: Theme.ink; strokeWidth: 6; fillColor: "transparent"; capStyle: ShapePath.RoundCap
                    startX: 0; startY: 0
                    PathQuad { x: 28; y: 0; controlX: 14; controlY: 18 }
                }
            }
        }
        Item { // lid
            id: lid
            x: 30; y: 84; width: 240; height: 50
            Rectangle { x: 98; y: -22; width: 44; height: 34; radius: 17; color: Theme.woodDark }
            Rectangle {
                width: parent.width; height: 46; radius: 23
                gradient: Gradient {
                    GradientStop { position: 0; color: Qt.lighter(pot.tint, 1.35) }
                    GradientStop { position: 1; color: Qt.lighter(pot.tint, 1.05) }
                }
                border { width: 7; color: Qt.darker(pot.tint, 1.35) }
            }
            SequentialAnimation {
                running: pot.visible
                loops: Animation.Infinite
                ParallelAnimation {
                    NumberAnimation { target: lid; property: "y"; to: 66; duration: 130; easing.type: Easing.OutQuad }
                    NumberAnimation { target: lid; property: "rotation"; to: -5; duration: 130 }
                }
                ParallelAnimation {
                    NumberAnimation { target: lid; property: "y"; to: 84; duration: 170; easing.type: Easing.InQuad }
                    NumberAnimation { target: lid; property: "rotation"; to: 0; duration: 170 }
                }
                ParallelAnimation {
                    NumberAnimation { target: lid; property: "y"; to: 72; duration: 110; easing.type: Easing.OutQuad }
                    NumberAnimation { target: lid; property: "rotation"; to: 4; duration: 110 }
                }
                ParallelAnimation {
                    NumberAnimation { target: lid; property: "y"; to: 84; duration: 150; easing.type: Easing.InQuad }
                    NumberAnimation { target: lid; property: "rotation"; to: 0; duration: 150 }
                }
                PauseAnimation { duration: 500 }
            }
        }
    }
}
