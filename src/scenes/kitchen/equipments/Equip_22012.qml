import QtQuick
import Game

Appliance {
    steams: working
    shake: 0.008
    beatTime: 150
    spout: Qt.point(0.5, 0.55)
}
