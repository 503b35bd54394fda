#include "BattleMgr.h"
#include "BattleState.h"
#include "LevelStatics.h"
#include "PlayerInBattle.h"

bool BattleMgr::IsTraining() const
{
    return BattleState::currentBattleType == BattleType_Train;
}

void BattleMgr::Add(Equipment &equipment)
{
    LocalPlayer()->AddEquipment(equipment);
    BattleState::Counts().AddEquipmentStatics(equipment);
    BattleState::Counts().AddEquipUseStatics(equipment);
}

void BattleMgr::Add(Ingredient &station)
{
    BattleState::Counts().AddIngredientStatics(station);
    BattleState::Counts().AddBillStatics(station);
}

void BattleMgr::Add(const std::shared_ptr<Dish> &dish)
{
    BattleState::Counts().AddDishStatics(*dish);
    LocalPlayer()->AddDishOnDesk(dish);
}

void BattleMgr::Remove(const Dish &dish)
{
    LocalPlayer()->RemoveDishOnDesk(dish);
}

void BattleMgr::CountDish(int dishId)
{
    BattleState::Counts().OnDishCompleted(dishId);
}

void BattleMgr::CountDiscarded()
{
    BattleState::Counts().OnDishDiscarded();
}

void BattleMgr::HandOut(const std::shared_ptr<Dish> &dish)
{
    if (const auto customer = GetLessWaitTimeCustomerWithDish(*dish->config, dish->sauce))
        customer->FeedWithDish(dish);
}

void BattleMgr::Halt(bool halt)
{
    if (BattleState::Instance->MyBattleMgr())
        BattleState::Instance->PauseGame(halt);
}

void BattleMgr::EndTrainingSoon()
{
    constexpr float secondsToEnjoyTrainedDish = 2;
    if (!std::exchange(BattleState::bTutorialModeQuitAsked, true))
        timeToTrainingEnd = secondsToEnjoyTrainedDish;
}
