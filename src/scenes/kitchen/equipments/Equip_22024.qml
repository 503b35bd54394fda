import QtQuick
import Game

Appliance {
    swing: 1.5
    beatTime: 300
    spout: Qt.point(0.5, 0.15)
}
