#include "WholeTables.h"
#include "design/GameDesignHolder.h"
#include "gui/frames/UIScreen.h"
#include "gui/pieces/DishRows.h"
#include "gui/pieces/Rows.h"
#include "people/cards/PeopleRows.h"
#include "shell/Game.h"

QVariantList WholeTables::AllIngredients()
{
    QVariantList rows;
    for (const auto &[id, food] : Game::GDHolder()->GetAllIngredientConfDic())
        if (food->bOpen && food->kind != IngredientConfig::semiProduct)
            rows << ItemRow{.id = id, .icon = UIUtil::GetIngredientPicture(id), .name = food->Name()};
    return rows;
}

QVariantList WholeTables::AllShops()
{
    QVariantList rows;
    for (const auto &[id, shop] : Game::GDHolder()->GetAllShopConfDic())
        if (shop->bPlayerUse)
            rows << ShopRow{.id = id, .picture = UIUtil::GetShopPicture(id), .name = shop->Name()};
    return rows;
}

QVariantList WholeTables::AllDishes()
{
    QVariantList rows;
    for (const auto &[id, dish] : Game::GDHolder()->GetAllDishConfDic())
        if (dish->bOpen && !dish->bSemiProduct)
            rows << ItemRow{.id = id, .icon = UIUtil::GetDishPicture(id), .name = dish->Name()};
    return rows;
}

QVariant WholeTables::card(int dish) const
{
    const DishConfig *config = Game::GDHolder()->GetDishConfig(dish);
    return config ? QVariant(DishRow::Of(*config)) : QVariant();
}

QVariant WholeTables::chip(int dish) const
{
    return SkillRow::OfDish(dish);
}

#include "moc_WholeTables.cpp"
