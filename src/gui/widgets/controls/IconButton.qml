import QtQuick
import Game

// A round button with a picture and, below it, its name.
Item {
    id: button

    property string icon
    property string caption
    property int badge: 0 // 0: none, below 0: a dot
    property color tint: Theme.card
    property string msg // sent with `value`
    property var value
    property string sound: "snd_click"
    property bool goesBack: false // Escape taps it
    signal tapped

    objectName: msg
    implicitWidth: 128
    implicitHeight: caption === "" ? 128 : 164

    Item {
        width: 128
        height: 128
        anchors.horizontalCenter: parent.horizontalCenter
        scale: tap.pressed ? 0.92 : 1
        Behavior on scale { NumberAnimation { duration: Theme.quick; easing.type: Easing.OutBack } }
        SoftShadow { radius: 64 }
        Rectangle {
            anchors.fill: parent
            radius: width / 2
            color: button.tint
            border { width: 5; color: Theme.line }
        }
        Picture { anchors.centerIn: parent; width: 84; height: 84; path: button.icon }
        Badge { anchors { right: parent.right; top: parent.top; margins: -6 } count: button.badge }
    }
    Rectangle {
        visible: button.caption !== ""
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: Math.min(label.implicitWidth, 144) + 18
        height: 42
        radius: 21
        color: Theme.card
        GameText {
            id: label
            anchors.centerIn: parent
            width: parent.width - 18
            horizontalAlignment: Text.AlignHCenter
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 16
            tagged: button.caption
            font { pixelSize: Theme.textTiny; bold: true }
        }
    }
    Press {
        id: tap
        sound: button.sound
        msg: button.msg
        value: button.value
        onTapped: button.tapped()
    }
}
