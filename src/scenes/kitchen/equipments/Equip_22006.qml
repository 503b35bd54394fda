import QtQuick
import Game

Appliance {
    puff: 0.04
    beatTime: 700
}
