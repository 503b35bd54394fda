import QtQuick

// Where a row moves sideways, the wheel moves it so. Stands beside the row.
WheelHandler {
    required property Flickable row

    enabled: row.contentWidth > row.width
    onWheel: (event) => row.flick(10 * event.angleDelta.y, 0)
}
