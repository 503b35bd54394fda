#pragma once
#include "data/DataSysFact.h"
#include "data/DataSysMgr.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "day/BattleState.h"
#include "design/GameDesignHolder.h"
#include "shell/App.h"
#include "shell/Game.h"
#include <array>

// Shops as players have them, with the game's own tables. The day of the last one made is ready to be entered.
namespace NewShop
{
// Every appliance at its highest level, as many ingredients as fit, and all dishes learned.
inline void grow(PBViewShop &shop)
{
    const GameDesignHolder &tables = *Game::GDHolder();
    shop.equipments.clear();
    for (const auto &[id, record] : tables.GetAllEquipConfDic())
        if (record->shopID == shop.type)
            shop.equipments.push_back(
                {quint8(shop.equipments.size() + 1), id, quint8(Game::GDHolder()->levelConfDic.get(id).back()->level)});
    std::array<int, 5> taken{};
    std::erase_if(shop.ingredients, [&](const PBViewShopIngedient &one) {
        return tables.GetIngredientConfig(one.type)->kind != IngredientConfig::basic;
    });
    for (const auto &[id, record] : tables.GetAllIngredientConfDic()) {
        const std::vector<int> &shops = record->shopsForSlotType;
        if (std::find(shops.begin(), shops.end(), shop.type) == shops.end() || shop.HasIngredient(id))
            continue;
        if (record->kind == IngredientConfig::basic)
            shop.ingredients.push_back({id, 1, 200, qint8(record->slotID)});
        else if (record->kind < IngredientConfig::semiProduct && taken[size_t(record->kind)] < 4)
            shop.ingredients.push_back({id, 1, 99, qint8(++taken[size_t(record->kind)])});
    }
    shop.level = 10;
    shop.customerQueueCount = 3;
    Game::PlayerRecord().bTakeoutOrder = true;
    for (const DishConfig *dish : tables.GetDishesByShop(shop.type))
        if (!dish->bSemiProduct)
            Game::User()->OnDishLearned(dish->id, false);
}

inline PBViewShop &open(int shopType, Sandbox::Date date = {1, 1, 2}, bool grown = false)
{
    DataSysFact::Build(*Game::DataMgr());
    App::Game()->currentSaveSlotId = 1;
    Sandbox::World &world = *Game::World();
    world.Create();
    world.year = date.year;
    world.month = date.month;
    world.day = date.day;
    DataSysUser &data = *Game::User();
    data.viewUser->myCompany.cash = 1000;
    PBViewShop *shop = data.CreateNewShop(shopType, true, "test").get();
    if (grown)
        grow(*shop);
    data.SetShopRunByPlayer(shop->id);
    data.RefreshShopMenu(shop);
    InstanceConfig::CreateDailyInstance(*shop, false);
    BattleState::day.type = BattleType_Daily;
    BattleState::day.shop = shop;
    BattleState::day.cards = {};
    return *shop;
}
} // namespace NewShop
