// For as long as the day's plan and its kitchen are being built: lets the game link. Their own definitions win.
#include "design/InstanceConfig.h"
#include "kitchen/LevelInfo.h"
#define PENDING [[gnu::weak]]

PENDING void InstanceConfig::Initialize(PBViewShop &) { }
PENDING int InstanceConfig::GetDishPrice(int) const
{
    return 0;
}
PENDING bool InstanceConfig::IsSpecialCheckerStanard(int)
{
    return false;
}
PENDING void InstanceConfig::Print() const { }
PENDING std::shared_ptr<InstanceConfig> InstanceConfig::CreateDailyInstance(PBViewShop &, bool)
{
    return {};
}
PENDING std::vector<InstanceConfig::CustomerOccurance> InstanceConfig::AddMoreCustomers(int, PBViewShop &, float, float)
{
    return {};
}
PENDING void LevelInfo::Initialize() { }
PENDING void LevelInfo::Update(float, bool) { }
PENDING SceneSlot *LevelInfo::FindEmptyCustomerSlot()
{
    return nullptr;
}
PENDING SceneSlot *LevelInfo::GetCustomerQueueSlot(int, int)
{
    return nullptr;
}
PENDING void Dish::Update() { }
PENDING bool Dish::TryServe()
{
    return false;
}
PENDING void Dish::CompleteWithoutComp(const DishConfig &, int) { }
PENDING void Equipment::Update() { }
PENDING Equipment::~Equipment() { }
PENDING void Ingredient::OnUseManaDone4BuyIngredient() { }
