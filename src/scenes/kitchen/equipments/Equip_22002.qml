import QtQuick
import Game

Appliance {
    shake: 0.015
    beatTime: 130
}
