import QtQuick
import Game

// A mood of a figure, and the face that goes with it.
State {
    id: mood

    required property ModelCharacter one
    property int eye_mood
    property int mouth_mood

    StateChangeScript {
        script: {
            mood.one.SetFace(mood.eye_mood)
            mood.one.SetFace(mood.mouth_mood)
        }
    }
}
