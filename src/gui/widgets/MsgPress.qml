import QtQuick
import Game

// A Press that is there to send its message.
Press {
    required msg
}
