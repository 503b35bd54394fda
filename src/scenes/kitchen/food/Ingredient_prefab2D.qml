import QtQuick
import Game

IngredientComp {
    id: ingredient

    FoodBody {
        food: ingredient
        opacity: ingredient.empty || ingredient.delivering ? 0.35 : 1
    }
    SequentialAnimation {
        id: pop
        NumberAnimation { target: ingredient; property: "scale"; to: 1.14; duration: 100; easing.type: Easing.OutCubic }
        NumberAnimation { target: ingredient; property: "scale"; to: 1; duration: 260; easing.type: Easing.OutBack }
    }
    onClicked: pop.restart()
}
