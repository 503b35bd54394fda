import QtQuick
import Game

// A hand that shows a beginner how a dish gets to its guest.
Item {
    id: hint

    required property BattleUIFrameWrapper view
    property point from
    property point to

    visible: view.dragHint
    Picture {
        objectName: "tp_dragHint"
        property real way: 0
        width: 130
        height: 130
        x: hint.from.x + (hint.to.x - hint.from.x) * way - 55
        y: hint.from.y + (hint.to.y - hint.from.y) * way - 10
        path: "Atlas/Common/ui_hand"
        opacity: way < 0.9 ? 1 : (1 - way) * 10
        SequentialAnimation on way {
            running: hint.visible
            loops: Animation.Infinite
            NumberAnimation { from: 0; to: 1; duration: 3 * Theme.calm; easing.type: Easing.InOutQuad }
            PauseAnimation { duration: Theme.calm }
        }
    }
    Connections {
        target: hint.view
        function onHandMoves(from, to) {
            hint.from = from
            hint.to = to
        }
    }
}
