import QtQuick

// Where a row moves sideways, the wheel moves it so. Stands beside the row.
WheelHandler {
    required property Flickable row

    enabled: row.contentWidth > row.width
    onWheel: {
        if (Math.abs(rotation) < 15) // degrees: a fine wheel tells each notch in many small steps
            return
        row.flick(80 * rotation, 0)
        rotation = 0
    }
}
