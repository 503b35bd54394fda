#include "HouseKitchen.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/PlayerEvents.h"
#include "data/user/money/Rewards.h"
#include "design/GameDesignHolder.h"
#include "engine/Lists.h"
#include "shell/Game.h"

bool HouseKitchen::IsCooking()
{
    return Game::User()->IsProducingFood();
}

int HouseKitchen::FoodInWork()
{
    const PBViewUser &user = Game::PlayerRecord();
    return IsCooking() ? user.lastFoodProduction : user.lastFoodResearch;
}

float HouseKitchen::Progress(QString &timeLeft)
{
    const DataSysUser &user = *Game::User();
    return IsCooking() ? user.GetProducingFoodProgress(timeLeft) : user.GetResearchFoodProgress(timeLeft);
}

bool HouseKitchen::IsReady()
{
    const DataSysUser &user = *Game::User();
    return IsCooking() ? user.IsCurrentFoodProductionFinished() : user.IsCurrentFoodResearchFinished();
}

int HouseKitchen::Finish()
{
    const OpenSlot::Batch saves;
    DataSysUser &user = *Game::User();
    const int food = FoodInWork();
    const bool isMeal = IsCooking();
    if (isMeal) {
        user.FinishCurrentFoodProduction();
        if (Game::GDHolder()->GetBagItemConfig(food))
            Rewards::Give({.items = {{food}}});
    } else if (food != 0) {
        user.FinishCurrentFoodResearch();
        Know(food);
    }
    OpenSlot::SaveUser();
    return isMeal ? 0 : food;
}

void HouseKitchen::Know(int food)
{
    Lists::addOnce(Game::PlayerRecord().dishTypeResearched, food);
    PlayerEvents::tasks();
}
