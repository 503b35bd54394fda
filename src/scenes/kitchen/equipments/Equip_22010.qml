import QtQuick
import Game

Appliance {
    swing: 1.2
    shake: 0.01
    beatTime: 220
}
