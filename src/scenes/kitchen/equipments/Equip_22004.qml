import QtQuick
import Game

Appliance {
    shake: 0.012
    beatTime: 160
}
