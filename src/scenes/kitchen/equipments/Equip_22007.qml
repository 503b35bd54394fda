import QtQuick
import Game

Appliance {
    puff: 0.03
    beatTime: 900
    spout: Qt.point(0.5, 0.15)
}
