#include "BattleResultFrame.h"
#include "data/OpenSlot.h"
#include "data/Texts.h"
#include "data/records/PBViewShop.h"
#include "data/records/PBViewUser.h"
#include "data/saves/SaveLoadMgr.h"
#include "data/user/money/Purchase.h"
#include "day/BattleMgr.h"
#include "design/GameConfig.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Day.h"
#include "online/ThirdPartyLoginMgr.h"
#include "online/adverts/AdsMgr.h"
#include "shell/App.h"
#include "shell/Clock.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

static const FrameClass<BattleResultFrame> battleResult(GUIFrameID::BattleResultFrame);

namespace
{
int priceOfGoal()
{
    return App::Game()->bIAPEnabled ? GameConfig::manaGotFromAdvIAP : GameConfig::manaGotFromAdv;
}

void Check2SaveOnCloud()
{
    PBViewUser &user = Game::PlayerRecord();
    const bool isGuest = ThirdPartyLoginMgr::GetInstance()->currentChannel == ThirdPartyLoginMgr::guest;
    if (isGuest || !GameConfig::bAutoCloudSave || user.daysSinceLastAutoCloudSave < user.autoCloudSaveDays)
        return;
    user.daysSinceLastAutoCloudSave = 0;
    SaveLoadMgr::SaveOnCloudV2(App::Game()->currentSaveSlotId);
}
} // namespace

BattleResultFrame::BattleResultFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void BattleResultFrame::Active()
{
    const BattleMgr *day = BattleMgr::Instance;
    rewards = day && day->currentShop && day->curInstanceConfig ? Settlement(*day) : Settlement();
    bAdv2GetGoalHandled = bAdv2GetCoin = bReturning = false;
    GUIFrame::Active();
    CallWapperFunction("RefreshUI");
    if (rewards.Shop())
        rewards.Settle();
    OpenSlot::EndDay();
}

void BattleResultFrame::RegisterHandlers()
{
    On("NextStepMsg", [this] { CallWapperFunction("NextStep"); });
    On("ShowIngredientsMsg", [this] { CallWapperFunction("ShowIngredient"); });
    On("BtnReturnFromBattleMsg", [this] { HandlerBtnReturnMsg(); });
    On("Adv2GetGoalConfirmMsg", [this] { Adv2GetGoalConfirm(); });
    On("Adv2GetGoalCancelMsg", [this] {
        bAdv2GetGoalHandled = true;
        CloseOffer();
        HandlerBtnReturnMsg(); // it was on the way home
    });
    On("Mana2GetGoalConfirmMsg", [this] { Mana2GetGoalConfirm(); });
}

// With the one-shot timer taken nobody would open the door home: the player taps again.
void BattleResultFrame::HandlerBtnReturnMsg()
{
    if (bReturning || App::TimeClock()->IsTimerPending() || MakeOffer())
        return;
    bReturning = true;
    if (rewards.Shop())
        rewards.Pay();
    SwitchToBuildMode();
}

bool BattleResultFrame::MakeOffer()
{
    constexpr int leastToDouble = 26;
    constexpr int mostToDouble = 800;
    const PBViewShop *shop = rewards.Shop();
    if (!shop || !rewards.IsToday() || bAdv2GetGoalHandled)
        return false;
    if (Game::PlayerRecord().bGoalReward && rewards.IsGoalMissed()) {
        CallWapperFunction("ShowAdv2GetGoal");
        return true;
    }
    if (!AdsMgr::IsAdLoaded("getGoal") || shop->lastDayIncome < leastToDouble || shop->lastDayIncome > mostToDouble
        || shop->level < 2)
        return false;
    bAdv2GetCoin = true;
    CallWapperFunction("ShowAdv2AddCoin");
    return true;
}

void BattleResultFrame::CloseOffer()
{
    CallWapperFunction(bAdv2GetCoin ? "HideAdv2AddCoin" : "HideAdv2GetGoal");
}

void BattleResultFrame::Adv2GetGoalConfirm()
{
    CloseOffer();
    AdsMgr::Reward("getGoal", {}, [this] { DoAdv2GetGoalOk(); });
}

void BattleResultFrame::DoAdv2GetGoalOk()
{
    if (!rewards.Shop() || std::exchange(bAdv2GetGoalHandled, true))
        return;
    if (bAdv2GetCoin)
        rewards.DoubleIncome();
    else
        rewards.GrantGoal();
    CallWapperFunction(bAdv2GetCoin ? "RefreshIncome" : "RefreshGetGoal");
}

void BattleResultFrame::Mana2GetGoalConfirm()
{
    UIUtil::ShowCommonDialog(Texts::Get("sys_hint_winTaskUseDiamond", {QString::number(priceOfGoal())}),
                             [this] { OnConfirmBuyPoint(); }, {});
}

void BattleResultFrame::OnConfirmBuyPoint()
{
    if (!IsActive() || !rewards.Shop() || bAdv2GetGoalHandled)
        return;
    bAdv2GetGoalHandled = Purchase::Pay({.diamonds = priceOfGoal()}, [this] { OnUseManaDone4BuyPoint(); });
}

void BattleResultFrame::OnUseManaDone4BuyPoint()
{
    rewards.GrantGoal();
    rewards.CountBoughtGoal();
    if (!IsActive())
        return;
    CallWapperFunction("RefreshGetGoal");
    CallWapperFunction("HideAdv2GetGoal");
    UIUtil::ShowNPCDialog(Texts::Get("dlg_hint_addStarPoint"), GameIds::foodAssociation);
}

void BattleResultFrame::SwitchToBuildMode()
{
    constexpr float darkening = 1;
    if (rewards.Shop())
        rewards.PassDay();
    Close();
    Check2SaveOnCloud();
    UIUtil::DarkScreenByScreenAnim();
    App::TimeClock()->SetTimer(darkening, [] { Game::GameStateMgr()->SwitchThroughLoading(ST_BUILDING, "main"); });
}
