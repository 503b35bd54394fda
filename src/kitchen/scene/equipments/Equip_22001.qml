import QtQuick
import Game

Appliance {
    swing: 2.5
    beatTime: 260
    spout: Qt.point(0.93, 0.3)
}
