import QtQuick
import Game

Appliance {
    // the glass: a drink is drawn with it
}
