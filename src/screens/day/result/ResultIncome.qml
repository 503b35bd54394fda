import QtQuick
import Game

// The day's income. `text` counts up to the sum, and the coin pulses until then.
Item {
    id: income

    property string text
    property string shop
    property bool counting: false
    property bool newRecord: false

    height: 250

    Panel { anchors.fill: parent; tint: Theme.card }
    GameText {
        objectName: "lb_shopName"
        y: 24
        width: parent.width
        horizontalAlignment: Text.AlignHCenter
        tagged: income.shop
        color: Theme.inkSoft
        font { pixelSize: Theme.textSmall; bold: true }
    }
    Row {
        anchors { centerIn: parent; verticalCenterOffset: 20 }
        spacing: 18
        Picture {
            id: coin
            anchors.verticalCenter: parent.verticalCenter
            width: 150
            height: 150
            path: "Atlas/Common/coin"
            SequentialAnimation on scale {
                running: income.counting
                loops: Animation.Infinite
                alwaysRunToEnd: true
                NumberAnimation { to: 1.14; duration: Theme.quick }
                NumberAnimation { to: 1; duration: Theme.quick }
            }
        }
        GameText {
            objectName: "lb_moneyEarned"
            width: Math.min(implicitWidth, income.width - coin.width - 90)
            height: 150
            tagged: income.text
            color: Theme.primary
            fontSizeMode: Text.HorizontalFit
            font { pixelSize: Theme.textHuge; bold: true }
        }
    }
    Rectangle {
        id: record
        objectName: "newRecordGroup"
        readonly property bool shown: income.newRecord && !income.counting
        visible: shown
        anchors { right: parent.right; rightMargin: -10; top: parent.top; topMargin: -26 }
        width: label.implicitWidth + 60
        height: 72
        radius: 36
        rotation: 6
        color: Theme.rose
        border { width: 5; color: Theme.card }
        GameText {
            id: label
            anchors.centerIn: parent
            key: "battleResult_record"
            color: Theme.inkOnColor
            font.bold: true
        }
        onShownChanged: if (shown) stamp.start()
        NumberAnimation {
            id: stamp
            target: record
            property: "scale"
            from: 2.4
            to: 1
            duration: Theme.calm
            easing.type: Easing.OutBack
        }
    }
}
