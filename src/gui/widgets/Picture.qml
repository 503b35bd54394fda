import QtQuick
import Game

// A picture by its resource path, kept within its box.
Image {
    property string path
    property color tint: "transparent"

    source: Ui.picture(path, tint.a > 0 ? tint : undefined)
    fillMode: Image.PreserveAspectFit
    sourceSize.width: width > 0 ? Math.ceil(width * 1.5) : undefined
    smooth: true
    mipmap: true
}
