import QtQuick
import Game

// A button that sends a named message, with a value where the receiver wants one.
SoftButton {
    required msg

    objectName: msg
}
