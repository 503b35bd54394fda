#pragma once
// Stands in for parts of src/data that are still being written.
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#define WEAK __attribute__((weak))
WEAK const PBViewShopIngedient *DataSysShop::GetShopIngredient(int, const PBViewShop &)
{
    return nullptr;
}
WEAK bool DataSysShop::ShopGotEquipment(int, const PBViewShop &)
{
    return false;
}
WEAK bool DataSysShop::ShopGotIngredient(int, const PBViewShop &)
{
    return false;
}
WEAK bool DataSysShop::ShopIngredientReady(int, const PBViewShop &)
{
    return false;
}
WEAK int DataSysUser::GetAchievementStatus(const AchievementConfig &) const
{
    return 0;
}
WEAK int DataSysUser::GetCafeLevel4FunctionalityOpen() const
{
    return 0;
}
WEAK int DataSysUser::GetDailyTaskStatus(const DailyTaskConfig &) const
{
    return 0;
}
WEAK PBViewEmployee *DataSysUser::GetEmployee(int) const
{
    return nullptr;
}
WEAK PBViewShop *DataSysUser::GetShopByType(int) const
{
    return nullptr;
}
WEAK bool DataSysUser::IsAchievementRewardGot(const AchievementConfig &) const
{
    return false;
}
WEAK bool DataSysUser::IsDailyTaskRewardGot(const DailyTaskConfig &) const
{
    return false;
}
WEAK bool DataSysUser::IsDishLearned(int) const
{
    return false;
}
WEAK bool DataSysUser::IsMainTaskDone(const MainTaskConfig &) const
{
    return false;
}
WEAK bool DataSysUser::IsPlayerEmployee(int) const
{
    return false;
}
WEAK bool Sandbox::World::IsBuildingNameOccupied(const QString &) const
{
    return false;
}
WEAK bool Sandbox::World::IsIngredientAvailable(int) const
{
    return false;
}
