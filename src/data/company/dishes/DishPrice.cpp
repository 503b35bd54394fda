#include "DishPrice.h"
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include <cmath>

DishPrice DishPrice::Of(const DishConfig &dish, const PBViewShop *shop)
{
    const DataSysUser &user = *Game::User();
    const PBViewShop *seller = shop && shop->type == dish.shopID ? shop : nullptr;
    const bool isLearned = user.IsDishLearned(dish.id);
    DishPrice price{.base = user.GetDishBasePrice(dish, seller),
                    .skill = user.GetLevelOfLearnedDish(dish.id),
                    .staff = isLearned && seller ? user.GetDishLevelModifierByEmployee(dish, *seller) : 0,
                    .stars = seller ? seller->stars : 0};
    price.fashion = InFashion(dish.id, price.OnMenu(), seller) - price.OnMenu();
    return price;
}

int DishPrice::InFashion(int dish, int price, const PBViewShop *shop)
{
    float modifier = 0;
    const bool isSoldByStaff = shop && !DataSysShop::IsRunByPlayer(*shop);
    return !isSoldByStaff && Game::World()->IsDishPopular(dish, modifier)
        ? int(std::floor((1 + modifier) * float(price)))
        : price;
}
