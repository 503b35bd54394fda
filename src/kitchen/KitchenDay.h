#pragma once
#include "LevelInfo.h"
#include "day/BattleMgr.h"
#include "day/BattleState.h"
#include "day/LevelStatics.h"

// The running day, as the kitchen's objects see it.
namespace KitchenDay
{
inline BattleMgr &mgr()
{
    return *BattleMgr::Instance;
}

inline LevelInfo &kitchen()
{
    return *mgr().currentLevelInfo;
}

inline LevelStatics &statics()
{
    return *BattleState::Instance->MyStatics();
}

int shopType();
constexpr int teaShop = 40003;
constexpr int bakery = 40004;
constexpr int grillShop = 40005;
constexpr int grill = 22020;
} // namespace KitchenDay
