#include "AdsMgr.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "design/GameConfig.h"
#include "engine/Later.h"
#include "engine/device/NativeSide.h"
#include "engine/files/Settings.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "kitchen/Ingredient.h"
#include "shell/Clock.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"
#include "app/states/DownloadState.h"
#include "shell/states/GameStateMgr.h"

namespace
{
AdsMgr *instance = nullptr;
const QString unitId = "rewardVideo"; // all placements share it

// Who hears of a watched advert: the first row whose screen is open.
struct Route {
    const char *placement;
    int frame; // 0: any
    const char *msg;
};
constexpr Route routes[] = {
    {"instanceBuff", GUIFrameID::CafeUpgradeFrame, "advDish2LearnOk"},
    {"instanceBuff", GUIFrameID::InstanceDetail, "GetAdvBuffMsg"},
    {"getGiftBox", GUIFrameID::ShopBrowserFrame, "OnAdvPlayDone"},
    {"getGiftBox", GUIFrameID::AdvItemShopFrame, "OnAdvShopPlayDoneMsg"},
    {"getGiftBox", 0, "OnBankGetAdvBoxMsg"},
    {"getGoal", GUIFrameID::BattleResultFrame, "adv2GetGoalOk"},
    {"recruit", 0, "OnRecruitByAdvMsg"},
};

const char *const placementNames[] = {"instanceBuff", "getGiftBox", "getGoal",
                                      "getDiamond",   "recruit",    "tigerMachineReward"};

void payDiamonds(DataSysUser &user)
{
    user.dataChanged.add([&user] {
        --user.viewUser->timesLeftForAdv2Mana;
        user.viewUser->lastRewardAd4DiamondPlayTick = Clock::Now().ticks;
    });
    user.TryAddMana(GameConfig::manaGotFromAdv, GameConfig::ManaWay::mw_adv);
}

void tellScreens(DataSysUser &user, const QString &placement)
{
    for (const Route &route : routes) {
        if (placement != route.placement || (route.frame && !Game::GUIFrameMgr()->IsActive(route.frame)))
            continue;
        if (placement == "getGiftBox" && !route.frame) {
            --user.viewUser->timesLeftForAdv2Box;
            user.viewUser->lastRewardAd4GiftBoxPlayTick = Clock::Now().ticks;
        }
        Game::GUIFrameMgr()->GUIMsgMgr().SendMsg(route.msg);
        break;
    }
}
} // namespace

AdsMgr::AdsMgr()
{
    instance = this;
    subscription = NativeSide::instance().onEvent.add(
        [this](const QString &function, const Values &values) { onEvent(function, values); });
    Later::call(this, 2, [this] { setUp(); });
    Later::call(this, 0.1, [] {
        if (auto *mgr = Game::GameStateMgr(); mgr && Settings::integer("newPlayer"))
            mgr->Get<DownloadState>(ST_DOWNLOAD)->Wait4SplashAD(false);
    });
}

AdsMgr::~AdsMgr()
{
    NativeSide::instance().onEvent.remove(subscription);
    instance = nullptr;
}

void AdsMgr::setUp()
{
    for (const char *placement : placementNames)
        TryLoadRewardAd(placement);
}

void AdsMgr::TryLoadRewardAd(const QString &placement)
{
    if (!instance || instance->placements[placement] != None)
        return;
    instance->placements[placement] = Loading;
    NativeSide::instance().call("loadRewardVideoAd", {{"id", unitId}});
}

bool AdsMgr::IsAdLoaded(const QString &placement)
{
    return instance && instance->placements[placement] == Loaded;
}

void AdsMgr::TryShowRewardAd(const QString &placement)
{
    if (!IsAdLoaded(placement)) {
        UIUtil::ShowToast(StringResMgr::GetMutiText("sys_hint_advNotLoaded"));
        TryLoadRewardAd(placement);
        return;
    }
    instance->placements[placement] = None;
    instance->playing = placement;
    NativeSide::instance().call("showRewardVideoAd", {{"id", unitId}, {"scenario", placement}});
}

void AdsMgr::onEvent(const QString &function, const Values &)
{
    if (function == "whenJavaAdLoaded" || function == "whenJavaAdLoadFailed") {
        for (auto &[placement, state] : placements)
            if (state == Loading)
                state = function == "whenJavaAdLoaded" ? Loaded : None;
    } else if (function == "onRewardedVideoDidRewardSucess") {
        OnRewardAdCompleted();
    } else if (function == "onRewardedVideoAdClosed") {
        setUp();
    }
}

void AdsMgr::OnRewardAdCompleted()
{
    const QString placement = std::exchange(playing, {});
    DataSysUser *user = Game::User();
    if (!user)
        return;
    ++user->viewUser->advTimesToday;
    ++user->viewUser->advTimesTotal;
    if (Ingredient *station = placement == "recruit" ? std::exchange(Ingredient::ingredient2BuyByAdv, {}) : nullptr)
        station->OnUseManaDone4BuyIngredient();
    else if (placement == "getDiamond" && !Game::GUIFrameMgr()->IsActive(GUIFrameID::EventEntranceFrame))
        payDiamonds(*user);
    else
        tellScreens(*user, placement);
    OpenSlot::SaveUser();
}
