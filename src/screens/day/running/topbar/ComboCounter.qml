import QtQuick
import Game

// The running combo, with the time left for the next dish.
Item {
    id: combo

    required property BattleUIFrameWrapper view

    width: 190 // clear of the speech bubble in the third queue
    height: 132
    visible: opacity > 0
    opacity: view.comboCount !== "" && view.comboTime > 0 && view.comboTime < 1 ? 1 : 0
    Behavior on opacity { NumberAnimation { duration: Theme.swift } }

    Rectangle {
        y: 20
        width: parent.width
        height: 96
        radius: Theme.radius
        color: Theme.card
        border { width: 5; color: Theme.primary }
    }
    Picture { x: -8; y: 2; width: 72; height: 72; path: "Atlas/Common/ui_icon_combo" }
    GameText {
        objectName: "comboCountLabel"
        x: 60
        y: 26
        width: parent.width - x - 12
        height: 52
        tagged: combo.view.comboCount
        color: Theme.danger
        horizontalAlignment: Text.AlignHCenter
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 18
        font { pixelSize: Theme.textLarge; bold: true }
    }
    ProgressBar {
        objectName: "comboTimeSlider"
        x: 18
        y: 84
        width: parent.width - 36
        height: 20
        value: 1 - combo.view.comboTime
        tint: Theme.primary
    }
    NumberAnimation {
        id: pop
        target: combo
        property: "scale"
        from: 1.6
        to: 1
        duration: Theme.calm
        easing.type: Easing.OutBack
    }
    Connections {
        target: combo.view
        function onComboChanged() { pop.restart() }
    }
}
