import QtQuick
import Game

NPCDialogWrapper {
    id: screen

    z: 90 // over every screen, below MsgBox

    TalkStage {
        speaker: screen.speaker
        emotion: screen.expression
        speakerShown: screen.avatarShown
        onLeft: screen.onLeft
        name: screen.name
        boxShown: screen.dialogGroupShown
        above: screen.above
    }
}
