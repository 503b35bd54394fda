import QtQuick
import Game

// The friend's last word of the day, and the way home.
Item {
    id: farewell

    property string text
    property string button
    property alias kind: home.kind
    property bool ready: false // until then she looks on
    property real room: 0 // in height: she comes closer where there is some
    property bool sad: false

    height: home.height + friend.parent.height - 36

    Item {
        x: -20
        anchors { bottom: home.top; bottomMargin: farewell.ready ? -40 : -home.height - 44 }
        Behavior on anchors.bottomMargin { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack } }
        width: Math.max(330, Math.min(580, (farewell.room - home.height) / 1.2))
        Behavior on width { NumberAnimation { duration: Theme.calm } }
        height: width * 1.2
        clip: true
        Picture {
            id: friend
            width: parent.width
            height: width * 1.47
            path: farewell.sad ? "createRolePart/fullBody/maid_sad" : "createRolePart/fullBody/maid_fullbody"
            transformOrigin: Item.Bottom
            Breathing on scale { most: 1.02 }
        }
    }
    Rectangle {
        visible: farewell.ready && farewell.text !== ""
        x: friend.width - 20
        y: Math.max(70, friend.width * 0.3)
        width: parent.width - x
        height: Math.max(130, words.implicitHeight + 56)
        radius: Theme.radius
        color: Theme.card
        transformOrigin: Item.Left
        onVisibleChanged: if (visible) speak.restart()
        NumberAnimation { id: speak; target: words.parent; property: "scale"; from: 0; to: 1; duration: Theme.calm; easing.type: Easing.OutBack }
        SoftShadow { radius: parent.radius }
        Rectangle { x: -14; y: 56; width: 36; height: 36; rotation: 45; color: parent.color }
        GameText { id: words; objectName: "lb_maid"; anchors { fill: parent; margins: 28 } wrapMode: Text.Wrap; tagged: farewell.text }
    }
    MsgButton {
        id: home
        visible: farewell.ready
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        msg: "BtnReturnFromBattleMsg"
        goesOn: true
        text: farewell.button
        icon: "Atlas/Common/icon_home"
        fontSize: Theme.textTitle
        width: 760
        height: 160
    }
}
