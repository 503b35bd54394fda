import QtQuick
import Game

// An amount of coins or diamonds; nothing when it is free of them.
Row {
    property alias icon: picture.path
    property int amount

    visible: amount !== 0
    spacing: 14
    Picture { id: picture; width: 68; height: 68 }
    GameText {
        anchors.verticalCenter: parent.verticalCenter
        tagged: amount.toLocaleString(Qt.locale("en_US"), "f", 0)
        font { pixelSize: Theme.textLarge; bold: true }
    }
}
