import QtQuick

// The stage of those who talk in lessons.
Item {
    anchors.fill: parent
    z: 1

    Item { objectName: "CharPlaceHolder1"; x: 60; y: parent.height - 1180; width: 480; height: 700 }
}
