import QtQuick
import Game

// Walks its figure along a path, and again.
Tween {
    required property ModelCharacter one
    property real speed: 2 // design pixels in a hundredth of a second

    function walk() {
        if (path.length === 0)
            return
        const length = path.reduce((sum, point, i) => i ? sum + Math.hypot(point.x - path[i - 1].x, point.y - path[i - 1].y) : 0, 0)
        duration = length / speed / 100
        restart()
        one.PlayAnimation(CharacterAnimation.AnimType_Walk)
    }

    kind: Tween.Position
    target: one
    onFinished: {
        one.PlayAnimation(CharacterAnimation.AnimType_Stop)
        walk()
    }
    Component.onCompleted: walk()
}
