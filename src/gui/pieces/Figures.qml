import QtQuick
import Game

// Numbers side by side, each explained by a tap.
Grid {
    id: figures

    property var rows: [] // of FigureRow

    columns: 3
    columnSpacing: 16
    rowSpacing: 50 // their pictures stand out at the top
    topPadding: 36
    Repeater {
        model: figures.rows
        FigureCard {
            required property var modelData
            entry: modelData
            width: (figures.width - (figures.columns - 1) * figures.columnSpacing) / figures.columns
        }
    }
    EffectForPartShownByOrder { ceilTweenType: EffectForPartShownByOrder.ScaleIn }
}
