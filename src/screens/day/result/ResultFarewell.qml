import QtQuick
import Game

// The friend's last word of the day, and the way home.
Item {
    id: farewell

    property string text
    property string button
    property alias kind: home.kind

    height: 520

    Item {
        x: -10
        width: 330
        height: 400
        clip: true
        Picture { y: -60; width: 330; height: 486; path: "createRolePart/fullBody/maid_fullbody" }
    }
    Rectangle {
        visible: farewell.text !== ""
        x: 300
        y: 70
        width: parent.width - x
        height: Math.max(130, words.implicitHeight + 56)
        radius: Theme.radius
        color: Theme.card
        SoftShadow { radius: parent.radius }
        Rectangle { x: -14; y: 56; width: 36; height: 36; rotation: 45; color: parent.color }
        GameText { id: words; objectName: "lb_maid"; anchors { fill: parent; margins: 28 } wrapMode: Text.Wrap; tagged: farewell.text }
    }
    MsgButton {
        id: home
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        msg: "BtnReturnFromBattleMsg"
        text: farewell.button
        icon: "Atlas/Common/icon_home"
        fontSize: Theme.textTitle
        width: 760
        height: 160
    }
}
