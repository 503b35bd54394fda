// What watched adverts bring before a day: a buff for the shop, and the gift box.
#include "InstanceDetailFrame.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/Texts.h"
#include "data/UnlockNotices.h"
#include "data/world/SandboxWorld.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "online/AdsMgr.h"
#include "shell/Clock.h"
#include "shell/Game.h"

void InstanceDetailFrame::RegisterAdverts()
{
    On("Adv4MoreCustomerMsg", [this] { OfferBuff(); });
    On("GetAdvBuffMsg", [this] { HandleGetAdvBuffMsg(); });
    On("ClickAdvGiftBoxMsg", [this] {
        AdsMgr::TryLoadRewardAd("getGiftBox");
        UIUtil::ShowCommonDialog(Texts::Get("instanceDetial_ConfirmAdvGiftBox"), [this] { ConfirmGiftBox(); }, {});
    });
    On("OnBankGetAdvBoxMsg", [this] { GrantGiftBox(); });
}

void InstanceDetailFrame::HandleGetAdvBuffMsg()
{
    if (advBuffParam == shopBuff)
        GrantBuff();
    else if (advBuffParam == clickedCard)
        OnDirectBuyItemDone();
}

void InstanceDetailFrame::OfferBuff()
{
    constexpr int associationClerk = 19998;
    AdsMgr::TryLoadRewardAd("instanceBuff");
    advBuffCfg = Game::GDHolder()->GetRandomAdvBuff();
    if (!advBuffCfg)
        return;
    Game::User()->viewUser->bTrainOrAdvAskedToday = true;
    UIUtil::ShowNPCDialog(
        Texts::Get("promotion_offer", {advBuffCfg->Name(), advBuffCfg->Effect()}), associationClerk,
        [this] { ConfirmBuff(); }, 0, true);
}

void InstanceDetailFrame::ConfirmBuff()
{
    advBuffParam = shopBuff;
    UIUtil::ShowCommonDialog(Texts::Get("promotion_ask", {advBuffCfg->Effect()}),
                             [this] { Game::SkipAdv() ? GrantBuff() : AdsMgr::TryShowRewardAd("instanceBuff"); }, {});
}

void InstanceDetailFrame::GrantBuff()
{
    PBViewShop *shop = Shop();
    if (!shop || !instanceCfg || !advBuffCfg)
        return;
    UIUtil::ShowToast(Texts::Get("sys_hint_gotBuff") + advBuffCfg->Effect());
    bShowAdv4MoreCustomer = false;
    Game::User()->viewUser->dayLeft4NextBuffAdv = 1;
    shop->AddEffect(*advBuffCfg, 1);
    instanceCfg->ModifyDailyInstance(*shop);
    CallWapperFunction("RefreshUI");
    OpenSlot::SaveUser();
}

void InstanceDetailFrame::ConfirmGiftBox()
{
    PBViewUser &user = *Game::User()->viewUser;
    if (user.timesLeftForAdv2Box < 1)
        return UIUtil::ShowToast(Texts::Get("sys_hint_noMoreAds2Diamond"));
    if (!Game::SkipAdv())
        return AdsMgr::TryShowRewardAd("getGiftBox");
    --user.timesLeftForAdv2Box;
    user.lastRewardAd4GiftBoxPlayTick = Clock::Now().ticks;
    GrantGiftBox();
}

void InstanceDetailFrame::GrantGiftBox()
{
    constexpr int fasterAppliance = 117004;
    const GameDesignHolder &design = *Game::GDHolder();
    DataSysUser &user = *Game::User();
    const OpenSlot::Batch saves;
    UnlockNotices::list.clear();
    const auto give = [&user](const BagItemConfig *item) {
        if (!item)
            return;
        user.AddBagItem(item->id, 1);
        UnlockNotices::list.push_back(UnlockNotices::Item(item->id, 1));
    };
    give(design.GetRandomFoodForTravelCity(design.GetRandomTravelCity()));
    if (Sandbox::World::Dice(100))
        give(design.GetBagItemConfig(fasterAppliance));
    give(design.GetRandomIngredientTicket());

    UnlockNotices::Open();
    user.UpdateDailyTaskStatus(GameConfig::DailyTaskType::advGiftBox, 1);
    ++user.viewUser->advGiftBoxGot;
    OpenSlot::SaveAll();
    CallWapperFunction("InitItemCards");
    CallWapperFunction("RefreshAdvGiftBoxBtn");
}
