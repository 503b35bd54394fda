import QtQuick
import Game

// Stars that rise around something that has just become better.
Item {
    Repeater {
        model: 10
        Picture {
            id: star
            required property int index
            path: "Atlas/Common/star"
            width: 30 + index * 7 % 26
            height: width
            x: (index * 7 % 10 - 4.5) * 32 - width / 2
            opacity: 0
            SequentialAnimation {
                running: true
                loops: 3
                PauseAnimation { duration: star.index * 90 }
                ParallelAnimation {
                    NumberAnimation {
                        target: star
                        property: "y"
                        from: 90
                        to: -160
                        duration: 900
                        easing.type: Easing.OutSine
                    }
                    SequentialAnimation {
                        NumberAnimation { target: star; property: "opacity"; from: 0; to: 1; duration: 250 }
                        NumberAnimation { target: star; property: "opacity"; to: 0; duration: 650 }
                    }
                }
            }
        }
    }
}
