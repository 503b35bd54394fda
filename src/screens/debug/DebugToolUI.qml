import QtQuick
import Game

DebugToolWrapper {
    id: view

    Page {
        caption: "Debug"
        closeMsg: "CloseDebugToolMsg"
        tint: Theme.quiet
        Repeater {
            model: view.inputs
            Row {
                id: line
                required property var modelData
                spacing: 14
                GameText { width: 440; height: 104; wrapMode: Text.WrapAnywhere; fontSizeMode: Text.Fit; minimumPixelSize: 18; tagged: line.modelData.name; font.pixelSize: Theme.textSmall }
                InputField { id: field; objectName: line.modelData.object + "Input"; width: 300; text: line.modelData.note }
                MsgButton { msg: line.modelData.object; value: field.text; text: "OK"; width: 170 }
            }
        }
        MsgButton { msg: "DebugLoadMapMsg"; text: "load mapView."; kind: "secondary" }
    }
}
