#pragma once
#include "data/user/UserPart.h"
#include <vector>

struct DishConfig;
struct PBViewShop;

// What dishes need, and which of them the player has learned.
class UserRecipes : public virtual UserPart
{
public:
    bool IsIngredientAndEquipmentReadyForDish(const DishConfig &dish, const PBViewShop &shop) const;
    std::vector<int> GetIngredientUsedForDish(const DishConfig &dish) const;
    std::vector<int> GetEquipmentUsedForDish(const DishConfig &dish) const;
    std::vector<int> GetAllIngredientsNeeded4LearnedDishes() const;
    bool IsEquipmentNeeded4LearnedDishes(int equipmentId) const;
    std::vector<int> GetDishPlayerLearnedForShop(int shopType) const;
    int GetRandomDishPlayerLearnedForShop(int shopType) const; // these three: 0 when there is none
    int GetRandomDishPlayerLearned() const;
    int GetRandomDishNotOnMenu(const PBViewShop &shop) const;
    int GetNumberOfLearnedDishCategory(int category) const;
    int GetLevelOfLearnedDish(int dishId) const;
    int GetMaxLevelOfLearnedDish() const;
};
