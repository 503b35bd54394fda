import QtQuick
import Game

DishComp {
    id: dish

    FoodBody {
        food: dish

        Loader {
            objectName: "vfx_steam_tea"
            active: dish.hot
            x: parent.width / 2
            y: parent.height * 0.3
            sourceComponent: Puffs { size: 40; count: 2 }
        }
    }
}
