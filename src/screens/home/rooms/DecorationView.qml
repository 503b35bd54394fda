import QtQuick
import Game

// The player's rooms, over the room that is seen behind them.
Item {
    id: page

    required property MainUIFrameWrapper home
    required property bool shown
    readonly property DecorationPage decoration: home.decoration

    anchors.fill: parent
    visible: shown

    Panel {
        x: 24
        width: parent.width - 48
        height: 330
        y: page.home.tabsTop - height - 130
        Row {
            id: line
            width: parent.width
            spacing: 12
            Repeater {
                model: page.decoration.rooms
                Card {
                    id: room
                    required property int index
                    required property var modelData
                    width: (line.width - 4 * line.spacing) / 5
                    height: 180
                    opacity: modelData.open ? 1 : 0.6
                    Column {
                        anchors.centerIn: parent
                        spacing: 10
                        Picture { path: room.modelData.open ? "Atlas/Common/icon_room" : "Atlas/Common/icon_lock"; width: 74; height: 74; anchors.horizontalCenter: parent.horizontalCenter }
                        GameText { text: room.modelData.name; width: room.width - 16; horizontalAlignment: Text.AlignHCenter; fontSizeMode: Text.HorizontalFit; font { pixelSize: Theme.textSmall; bold: true } }
                        ProgressBar { anchors.horizontalCenter: parent.horizontalCenter; width: room.width - 30; height: 26; value: room.modelData.owned / room.modelData.pieces }
                    }
                    Press { msg: "BtnRoomMsg"; value: room.index }
                }
            }
        }
        Row {
            anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
            spacing: 14
            Picture { path: "Atlas/Common/power"; width: 48; height: 48 }
            GameText { objectName: "lb_steminaRecoveryTime"; tagged: page.decoration.stamina; height: 48 }
        }
    }
}
