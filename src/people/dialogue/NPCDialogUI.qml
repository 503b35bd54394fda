import QtQuick
import Game

// Whoever speaks leans in from their side; a tap anywhere goes on.
NPCDialogWrapper {
    id: screen

    z: 90 // over every screen, below the questions

    MouseArea {
        objectName: "EvtSpeedUpDialogMsg"
        anchors.fill: parent
        onClicked: GuiMsg.send(objectName)
        onWheel: (wheel) => {}
    }
    Rectangle { // the rest of the screen steps back
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: 1500
        visible: screen.dialogGroupShown
        gradient: Gradient {
            GradientStop { position: 0; color: "transparent" }
            GradientStop { position: 1; color: Theme.veil }
        }
    }
    RoleImage {
        objectName: "role"
        readonly property real home: screen.onLeft ? 10 : parent.width - width - 10
        x: home
        anchors { bottom: box.top; bottomMargin: -240 }
        visible: screen.avatarShown
        width: 660
        height: 970
        person: screen.speaker
        emotion: screen.expression
        transformOrigin: Item.Bottom
        Behavior on x { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack } }
        SequentialAnimation on scale { // breathing
            loops: Animation.Infinite
            NumberAnimation { to: 1.012; duration: 1400; easing.type: Easing.InOutSine }
            NumberAnimation { to: 1; duration: 1400; easing.type: Easing.InOutSine }
        }
    }
    Panel {
        id: box
        objectName: "dialogGroup"
        visible: screen.dialogGroupShown
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 40 }
        width: 1010
        height: Math.max(350, typer.implicitHeight + 190)
        margin: 46

        TyperText {
            id: typer
            objectName: "dialogTyper"
            y: 44
            width: parent.width
            font.pixelSize: Theme.textLarge
            lineHeight: 1.2
        }
        GameText { // more to come
            id: more
            anchors { right: parent.right; bottom: parent.bottom; rightMargin: -6; bottomMargin: -16 }
            tagged: "▼"
            color: Theme.primary
            font.pixelSize: Theme.textLarge
            SequentialAnimation on anchors.bottomMargin {
                loops: Animation.Infinite
                NumberAnimation { to: -26; duration: 450; easing.type: Easing.InOutSine }
                NumberAnimation { to: -16; duration: 450; easing.type: Easing.InOutSine }
            }
        }
    }
    TitleRibbon {
        objectName: "nameGroup"
        visible: screen.name !== "" && box.visible
        x: screen.onLeft ? 70 : parent.width - width - 70
        anchors { bottom: box.top; bottomMargin: -56 }
        text: screen.name
        tint: Theme.secondary
    }
}
