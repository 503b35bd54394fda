import QtQuick
import Game

Appliance {
    // the plate: the pictures of food are drawn to lie on it
}
