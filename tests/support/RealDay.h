#pragma once
#include "SimplePlayer.h"
#include "data/DataSysFact.h"
#include "data/DataSysMgr.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "day/LevelStatics.h"
#include "shell/GameStateMgr.h"
#include "support/HeadlessGame.h"

// A new player's first shop, with the game's own tables, ready to open on any date.
class RealDay
{
public:
    explicit RealDay(int shopType, Sandbox::Date date = {1, 1, 2}, int chance = 1)
    {
        Random::seed(chance);
        DataSysFact::Build(*Game::DataMgr());
        App::Game()->currentSaveSlotId = 1;
        Sandbox::World &world = *Game::World();
        world.Create();
        world.year = date.year;
        world.month = date.month;
        world.day = date.day;
        DataSysUser &data = *Game::User();
        data.viewUser->myCompany.cash = 1000;
        shop = data.CreateNewShop(shopType, true, "test").get();
        data.SetShopRunByPlayer(shop->id);
        data.RefreshShopMenu(shop);

        InstanceConfig::CreateDailyInstance(*shop, false);
        BattleState::currentBattleType = BattleType_Daily;
        BattleState::currentShop = shop;
        BattleState::currentCardItemId = {};
        Game::GameStateMgr()->SwitchTo(ST_BATTLE);
        game.run(0.6); // the kitchen stands
    }

    BattleMgr &day() const { return *BattleState::Instance->MyBattleMgr(); }
    LevelStatics &counts() const { return *BattleState::Instance->MyStatics(); }

    HeadlessGame game;
    PBViewShop *shop;
};
