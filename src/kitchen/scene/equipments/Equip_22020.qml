import QtQuick
import Game

Appliance {
    puff: 0.015
    beatTime: 1100
    spout: Qt.point(0.5, 0.45)
}
