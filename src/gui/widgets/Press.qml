import QtQuick
import Game

// The way everything that can be tapped takes a tap: within its bounds, and not also the buttons beneath.
TapHandler {
    gesturePolicy: TapHandler.ReleaseWithinBounds
}
