import QtQuick
import Game

Appliance {
    // the plate: what lies on it is drawn at the same place
}
