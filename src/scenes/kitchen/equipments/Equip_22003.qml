import QtQuick
import Game

Appliance {
    shake: 0.02
    beatTime: 90
}
