import QtQuick
import Game

// People that no screen shows: the earlier look of eight parts, and a modelled doll. The buttons try what they can.
Rectangle {
    id: page

    width: 1080
    height: 1920
    color: Theme.paper

    component Buttons: Flow {
        id: buttons
        property var all: ({}) // by caption: what it does
        spacing: 14
        Repeater {
            model: Object.keys(buttons.all)
            SoftButton { required property string modelData; text: modelData; kind: "quiet"; fontSize: Theme.textSmall; onTapped: buttons.all[modelData]() }
        }
    }

    LegacyRole {
        id: role
        property bool flipped: false
        x: 40
        y: 40
        width: 480
        height: 760
    }
    Buttons {
        x: 560
        y: 60
        width: 480
        all: ({
            "男": () => role.InitRandomImage(true),
            "女": () => role.InitRandomImage(false),
            "翻转": () => role.FlipHorizental(role.flipped = !role.flipped),
            "mask": () => role.masked = !role.masked,
            "普通": () => role.SetEmotion(0),
            "不满": () => role.SetEmotion(1),
            "生气": () => role.SetEmotion(2),
            "满意": () => role.SetEmotion(4)
        })
    }

    Rectangle { x: 60; y: 1400; width: 960; height: 40; radius: 20; color: Theme.paperShade }
    ModelCharacter {
        id: doll

        // One cell of a sheet of pictures.
        component Cell: Item {
            id: cell
            property point from
            property int columns
            property var pictures: []
            clip: true
            Grid {
                x: -cell.from.x * cell.columns * cell.width
                y: -cell.from.y * 4 * cell.height
                columns: cell.columns
                Repeater { model: cell.pictures; Picture { required property string modelData; width: cell.width; height: cell.height; path: "createRolePart/new/" + modelData } }
            }
        }
        function feel(mood) {
            PlayAnimation(mood)
            SetFace(ModelCharacter.eye_satisfied + mood)
            SetFace(ModelCharacter.mouth_satisfied + mood)
        }

        x: 100
        y: sit ? 1090 : 1000
        width: 260
        height: 420
        transform: Rotation { id: turn; origin.x: 130; axis { x: 0; y: 1; z: 0 } }
        Behavior on y { NumberAnimation { duration: Theme.calm } }
        Component.onCompleted: feel(ModelCharacter.AnimType_Mood_Normal)

        Repeater { // legs
            model: 2
            Rectangle {
                required property int index
                x: 80 + 60 * index
                y: 320
                width: 40
                height: doll.sit ? 20 : 100
                radius: 20
                color: Theme.woodDark
                transformOrigin: Item.Top
                SequentialAnimation on rotation {
                    running: doll.walk
                    loops: Animation.Infinite
                    NumberAnimation { to: index ? 24 : -24; duration: 260 }
                    NumberAnimation { to: index ? -24 : 24; duration: 260 }
                }
            }
        }
        Rectangle { x: 55; y: 190; width: 150; height: 160; radius: 50; color: Theme.secondary }
        Rectangle { x: 20; width: 220; height: 220; radius: 110; color: Theme.woodDark } // hair
        Rectangle { x: 38; y: 44; width: 184; height: 172; radius: 86; color: "#ffe0c8" }
        Cell { x: 55; y: 90; width: 150; height: 56; columns: 2; from: doll.eyes; pictures: ["eye_f_01", "eye_f_01_emo2", "eye_f_02", "eye_f_01_emo1", "eye_f_03_emo1"] }
        Cell { x: 95; y: 154; width: 70; height: 40; columns: 4; from: doll.mouth; pictures: ["mouth_f_01", "mouth_f_01_emo2", "mouth_f_02", "mouth_f_01_emo1", "mouth_f_03_emo1"] }

        SequentialAnimation { // there and back, for ever
            running: doll.walk
            loops: Animation.Infinite
            NumberAnimation { target: doll; property: "x"; to: 720; duration: 2500 }
            NumberAnimation { target: turn; property: "angle"; to: 180; duration: Theme.calm }
            NumberAnimation { target: doll; property: "x"; to: 100; duration: 2500 }
            NumberAnimation { target: turn; property: "angle"; to: 0; duration: Theme.calm }
        }
    }
    Buttons {
        x: 60
        y: 1480
        width: 960
        all: ({
            "满意": () => doll.feel(ModelCharacter.AnimType_Mood_Satisfied),
            "普通": () => doll.feel(ModelCharacter.AnimType_Mood_Normal),
            "无聊": () => doll.feel(ModelCharacter.AnimType_Mood_Bored),
            "生气": () => doll.feel(ModelCharacter.AnimType_Mood_Angry),
            "伤心": () => doll.feel(ModelCharacter.AnimType_Mood_Sad),
            "eye blink": () => doll.SetFace(ModelCharacter.eye_blink_satisfied),
            "走": () => doll.PlayAnimation(doll.walk ? ModelCharacter.AnimType_Stop : ModelCharacter.AnimType_Walk),
            "坐": () => doll.PlayAnimation(ModelCharacter.AnimType_Sit)
        })
    }
}
