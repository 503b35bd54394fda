#pragma once
#include "NewShop.h"
#include "SimplePlayer.h"
#include "day/LevelStatics.h"
#include "shell/states/GameStateMgr.h"
#include "support/HeadlessGame.h"

// A new player's first shop, with the game's own tables, ready to open on any date.
class RealDay
{
public:
    explicit RealDay(int shopType, Sandbox::Date date = {1, 1, 2}, int chance = 1)
    {
        Random::seed(chance);
        shop = &NewShop::open(shopType, date);
        Game::GameStateMgr()->SwitchTo(ST_BATTLE);
        game.run(0.6); // the kitchen stands
    }

    BattleMgr &day() const { return *BattleState::Instance->MyBattleMgr(); }
    LevelStatics &counts() const { return *BattleState::Instance->MyStatics(); }

    HeadlessGame game;
    PBViewShop *shop;
};
