import QtQuick

// The stage of AvatarMgr.
Item {
    anchors.fill: parent
    z: 1

    Item { objectName: "CharPlaceHolder1"; x: 60; y: parent.height - 1180; width: 480; height: 700 }
}
