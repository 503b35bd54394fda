import QtQuick
import Game

Appliance {
    steams: working
    swing: 2.5
    beatTime: 260
    spout: Qt.point(0.08, 0.28)
}
