import QtQuick
import Game

Appliance {
    food: Qt.rect(0.22, 0.3, 0.56, 0.56)
    puff: 0.03
    beatTime: 900
    spout: Qt.point(0.5, 0.15)
}
