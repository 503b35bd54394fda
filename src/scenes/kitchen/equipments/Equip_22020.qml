import QtQuick
import Game

Appliance {
    puff: 0.015
    beatTime: 1100
    sizzles: true
    spout: Qt.point(0.5, 0.45)
}
