import QtQuick
import Game

// Names a station, with what is left in it. All names have one size; long ones take two lines.
ProgressWrapper {
    id: view

    readonly property bool isChinese: /[\u4e00-\u9fff]/.test(name) // fewer signs, which need more room each
    readonly property color edge: low ? Qt.darker(Theme.danger, 1.2) : Theme.line

    width: 152
    height: 36

    Rectangle {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: Math.min(parent.width, label.contentWidth + 22)
        height: Math.max(parent.height, label.height + 8)
        radius: Math.min(height / 2, 18)
        color: view.low ? Theme.danger : Theme.card
        border { width: 3; color: view.edge }
        GameText {
            id: label
            objectName: "text"
            anchors.centerIn: parent
            width: view.width - 10
            tagged: view.name
            color: view.low ? Theme.inkOnColor : Theme.ink
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            lineHeight: 0.82
            maximumLineCount: 2
            elide: Text.ElideRight
            font { pixelSize: view.isChinese ? 24 : 20; bold: true }
        }
        Rectangle {
            visible: view.count >= 0
            anchors { right: parent.right; rightMargin: -4; bottom: parent.top; bottomMargin: -8 }
            width: Math.max(height, number.width + 16)
            height: 32
            radius: height / 2
            color: parent.color
            border { width: 3; color: view.edge }
            GameText { id: number; objectName: "count"; anchors.centerIn: parent; tagged: view.count; color: label.color; font { pixelSize: 22; bold: true } }
        }
    }
}
