#include "Dish.h"
#include "KitchenDay.h"
#include "Production.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "day/PlayerInBattle.h"
#include "gui/UIDialogs.h"
#include "gui/UIToasts.h"
#include "guidance/NewbieGuideMgr.h"
#include "shell/App.h"
#include "shell/Clock.h"
#include "shell/Game.h"
#include "shell/SoundControl.h"

using namespace KitchenDay;

namespace
{
constexpr float secondsToEnjoyTrainedDish = 2;

void showEndTutorialDialog()
{
    Game::NewbieGuideMgr()->FinishWholeGuides();
    UIUtil::ShowCommonDialog(Texts::Get("sys_hint_endTutorialDone"), [] {
        if (BattleMgr::Instance)
            BattleMgr::Instance->FinishTutorial();
    });
}

void endTrainingSoon()
{
    if (std::exchange(BattleState::bTutorialModeQuitAsked, true))
        return;
    App::TimeClock()->SetTimer(secondsToEnjoyTrainedDish, showEndTutorialDialog);
}

void tellGuides(int dishId)
{
    NewbieGuideMgr &guides = *Game::NewbieGuideMgr();
    const int guide = guides.CurrentNewbieGuideGid;
    if ((dishId == 52001 && guide == 52006 && guides.ActiveIndex == 7) || (guide == 52050 && guides.IsDoingGuide()))
        guides.NextStep();
}
} // namespace

void Dish::Complete(const DishConfig &record)
{
    config = &record;
    objectName = record.name;
    bReadyForServe = true;
}

void Dish::FinishByProduction(const Production &production, SceneSlot &slot, const DishConfig &record)
{
    Complete(record);
    sauce = production.sauceType;
    mySlot = &slot;
    slot.bTaken = true;
    position = slot.position;
    statics().AddDishStatics(*this);
    mgr().LocalPlayer()->AddDishOnDesk(shared_from_this());
    const bool isTraining = BattleState::currentBattleType == BattleType_Train;
    if (!isTraining)
        Game::User()->IncreaseDishProficency(Type(), 1, false);
    UIUtil::ShowToast(record.Name() + Texts::Get("battle_isDone"));
    App::SndMgr()->Play("snd_dish_ready");
    OnDishCompleted(*this);
    tellGuides(Type());
    if (isTraining)
        endTrainingSoon();
}

void Dish::CompleteInNoTime(const DishConfig &record, QVector2D at)
{
    Complete(record);
    position = at;
    bCreatedInNoTime = true;
    Game::User()->IncreaseDishProficency(Type(), 1, false);
    OnDishCompleted(*this);
}

void Dish::CompleteWithoutComp(const DishConfig &record, int sauceLevel)
{
    Complete(record);
    sauce = sauceLevel;
    Game::User()->IncreaseDishProficency(Type(), 1, false);
    statics().OnDishCompleted(Type());
}

bool Dish::TryServe()
{
    if (!bReadyForServe) {
        UIUtil::ShowToast(config->Name() + Texts::Get("battle_notReady"));
        return false;
    }
    Serve();
    return true;
}

void Dish::Serve()
{
    const auto self = shared_from_this();
    bServed = true;
    FreeSlot();
    Hide();
}

void Dish::Discard()
{
    const auto self = shared_from_this();
    statics().OnDishDiscarded();
    Hide();
    FreeSlot();
}

void Dish::Hide()
{
    if (finalEquipment)
        finalEquipment->ClearProductInNoTime();
    finalEquipment = nullptr;
    mgr().LocalPlayer()->RemoveDishOnDesk(*this);
    kitchen().RemoveDish(*this);
    kitchen().OnHandled(*this);
    OnRemoved();
}

void Dish::FreeSlot()
{
    if (mySlot)
        mySlot->bTaken = false;
    mySlot = nullptr;
}

void Dish::Update()
{
    if (!mgr().AutoAssignFood())
        return;
    if (const auto customer = mgr().GetLessWaitTimeCustomerWithDish(*config, sauce))
        customer->FeedWithDish(shared_from_this());
}
