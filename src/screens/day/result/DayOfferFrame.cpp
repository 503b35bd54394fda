#include "DayOfferFrame.h"
#include "data/Texts.h"
#include "data/records/PBViewShop.h"
#include "data/user/money/Purchase.h"
#include "design/GameConfig.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Day.h"
#include "online/adverts/AdsMgr.h"
#include "screens/home/MainUIFrame.h"
#include "shell/App.h"
#include "shell/Game.h"

static const FrameClass<DayOfferFrame> dayOffer(GUIFrameID::DayOfferFrame);

static void goOn()
{
    if (MainUIFrame::Instance)
        MainUIFrame::Instance->CheckStatusWhenInitialized();
}

DayOfferFrame::DayOfferFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

int DayOfferFrame::PriceOfGoal()
{
    return Game::IsIAPEnabled() ? GameConfig::manaGotFromAdvIAP : GameConfig::manaGotFromAdv;
}

void DayOfferFrame::Active()
{
    rewards = Settlement::OfLastDay();
    GUIFrame::Active();
    CallWapperFunction("Init");
}

void DayOfferFrame::RegisterHandlers()
{
    On("Adv2GetGoalConfirmMsg", [this] {
        OnAdvert();
        AdsMgr::Reward("getGoal", {}, [this] { Take(false); });
    });
    On("Adv2GetGoalCancelMsg", [this] {
        Settlement::CloseOffer();
        OnDeclined();
    });
    On("Mana2GetGoalConfirmMsg", [this] { AskForDiamonds(); });
}

void DayOfferFrame::Take(bool isPaid)
{
    if (const Settlement::Offer offer = rewards.Shop() ? Settlement::CloseOffer() : Settlement::noOffer) {
        offer == Settlement::missedGoal ? rewards.GrantGoal() : rewards.DoubleIncome();
        OnTaken(offer, isPaid);
    }
}

void DayOfferFrame::AskForDiamonds()
{
    UIUtil::ShowCommonDialog(Texts::Get("sys_hint_winTaskUseDiamond", {QString::number(PriceOfGoal())}),
                             [this] { PayDiamonds(); }, {});
}

void DayOfferFrame::PayDiamonds()
{
    if (!IsActive() || !rewards.Shop() || Settlement::OpenOffer() != Settlement::missedGoal)
        return;
    Purchase::Pay({.diamonds = PriceOfGoal()}, [this] {
        rewards.CountBoughtGoal();
        Take(true);
    });
}

void DayOfferFrame::OnTaken(Settlement::Offer offer, bool)
{
    Close();
    if (offer == Settlement::missedGoal)
        return UIUtil::ShowNPCDialog(Texts::Get("dlg_hint_addStarPoint"), GameIds::foodAssociation, goOn);
    UIUtil::ShowToast(Texts::Get("dayOffer_doubled"));
    goOn();
}

void DayOfferFrame::OnDeclined()
{
    Close();
    goOn();
}

void DayOfferWrapper::Init()
{
    goal = Settlement::OpenOffer() == Settlement::missedGoal;
    emit changed();
}

#include "moc_DayOfferFrame.cpp"
