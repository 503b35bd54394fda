import QtQuick
import Game

// A message with one button, or a question with two.
DialogSheet {
    id: dialog
    Choice { of: dialog }
}
