import QtQuick
import Game

// A friend's hand: it points, her face looks out of a bubble and says one thing.
NBGuideWrapper {
    id: lesson

    z: 85 // over every screen, below talks and questions

    TalkStage {
        visible: !lesson.beside
        msg: "OnNBGDialogueClick"
        deaf: 3 * Theme.calm // busy hands are still tapping for the tea
        speaker: lesson.speaker
        emotion: lesson.expression
        speakerShown: lesson.speakerShown
        onLeft: lesson.onLeft
        name: lesson.name
        boxShown: lesson.words !== ""
    }
    LessonPointer {
        anchors.fill: parent
        visible: lesson.beside
        view: lesson
    }
    MsgButton { // where it is without a lesson
        objectName: "leavePractice"
        visible: lesson.wayOut.width > 0
        x: lesson.wayOut.x
        y: lesson.wayOut.y
        width: lesson.wayOut.width
        height: lesson.wayOut.height
        msg: "EndTutorialMsg"
        text: "✕"
        kind: "danger"
    }
}
