import QtQuick
import Game

SemiComp {
    id: semi

    FoodBody {
        food: semi
        box: semi.foodPlace
        turned: semi.flipped
    }
}
