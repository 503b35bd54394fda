// Dishes served one soon after another, and what customers write about the shop.
#include "BattleMgr.h"
#include "BattleState.h"
#include "LevelStatics.h"
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/Deeds.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include <algorithm>

namespace
{
QString highlighted(const DishConfig &dish)
{
    return GameConfig::highLightColorCode + dish.Name() + "[-]";
}

QString wishFor(const DishConfig &dish)
{
    return Texts::Get("review_wish_" + QString::number(Random::draw(1, 3)), {highlighted(dish)});
}

QString praiseOf(const DishConfig &dish)
{
    return Texts::Get("review_praise_" + QString::number(Random::draw(1, 4)), {highlighted(dish)});
}

const DishConfig *dishMissingOnMenu(const PBViewShop &shop, int shopType)
{
    std::vector<const DishConfig *> dishes = Game::GDHolder()->GetDishesByShop(shopType);
    std::erase_if(dishes, [&shop](const DishConfig *dish) { return DataSysShop::IsDishOnMenu(shop, dish->id); });
    return dishes.empty() ? nullptr : dishes[size_t(Random::draw(0, int(dishes.size())))];
}

const DishConfig *firstDish(const InstanceConfig::CustomerOccurance &co)
{
    return co.dishesWanted.empty() ? nullptr : Game::GDHolder()->GetDishConfig(co.dishesWanted.front());
}

void write(PBViewShop &shop, int characterId, const QString &content)
{
    const Sandbox::Date date = Game::World()->Today();
    shop.customerMsgList.push_back({date.year, date.month, date.day, characterId, content, false});
}
} // namespace

void BattleMgr::CountComboDish()
{
    bWaitingNextCombo = true;
    timeLastAssignFood = 0;
    SetComboCount(comboCount + 1);
}

void BattleMgr::SetComboCount(int value)
{
    comboCount = value;
    OnComboChange(value);
    if (value <= 1)
        return;
    Logger::Log(QString("连击X%1").arg(value));
    ChangeReputationByComboReward(1);
    happened(Deed::ComboShown, value);
}

void BattleMgr::ChangeReputationByComboReward(int delta)
{
    Game::User()->ChangeReputation(*currentShop, delta);
    OnReputationEarned();
}

float BattleMgr::ComboTimeRatio() const
{
    return bWaitingNextCombo ? timeLastAssignFood / GameConfig::comboWaitTime : 0;
}

void BattleMgr::UpdateCombo()
{
    if (!bWaitingNextCombo)
        return;
    timeLastAssignFood += frameInterval;
    if (timeLastAssignFood > GameConfig::comboWaitTime)
        CloseCombo();
}

void BattleMgr::CloseCombo()
{
    if (!bWaitingNextCombo)
        return;
    bWaitingNextCombo = false;
    if (comboCount >= 2) {
        const int best = Game::User()->GetAchievementStatus(GameConfig::AchievementType::maxCombo, 0);
        if (comboCount > best) {
            Game::User()->Check2ShowNewAchievementNotification(GameConfig::AchievementType::maxCombo,
                                                               comboCount - best);
            currentShop->highestDayCombo = comboCount;
        }
        BattleState::Instance->MyStatics()->AddCombo(comboCount);
        Game::User()->UpdateDailyTaskStatus(GameConfig::DailyTaskType::combo, 1);
    }
    SetComboCount(0);
    Logger::Log("重置连击");
}

void BattleMgr::GenerateCustomerMsg()
{
    const std::vector<Occurance> &planned = curInstanceConfig->customers;
    const Sandbox::Date today = Game::World()->Today();
    const bool isFirstMonth = today.year == 1 && today.month == 1;
    if (Sandbox::World::Dice(isFirstMonth ? 80 : 20) && !planned.empty()) {
        const Occurance &writer = planned[size_t(Random::draw(0, int(planned.size())))];
        const bool isWish = Random::draw(0, 2) == 1;
        const DishConfig *dish =
            isWish ? dishMissingOnMenu(*currentShop, curInstanceConfig->shopType) : firstDish(writer);
        if (dish)
            write(*currentShop, 0, isWish ? wishFor(*dish) : praiseOf(*dish));
    }
    const auto stubborn = std::find_if(planned.begin(), planned.end(), [](const Occurance &co) {
        return co.specialBehavior == Customer::Behavior::stubborn;
    });
    if (const DishConfig *dish = stubborn == planned.end() ? nullptr : firstDish(*stubborn))
        write(*currentShop, stubborn->customerID, Texts::Get("review_missing", {highlighted(*dish)}));
}
