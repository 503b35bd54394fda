// What watched adverts bring before a day: a buff for the shop, and the gift box.
#include "InstanceDetailFrame.h"
#include "data/Texts.h"
#include "data/company/LevelUp.h"
#include "data/company/Shops.h"
#include "data/records/PBViewUser.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "online/adverts/AdsMgr.h"
#include "shell/Game.h"

void InstanceDetailFrame::RegisterAdverts()
{
    On("Adv4MoreCustomerMsg", [this] { OfferBuff(); });
    On("ClickAdvGiftBoxMsg", [this] {
        AdsMgr::TryLoadRewardAd("getGiftBox");
        const auto open = [redraw = Redraw("RefreshAdvGiftBoxBtn")] { AdsMgr::RewardGiftBox({.redraw = redraw}); };
        UIUtil::ShowCommonDialog(Texts::Get("instanceDetial_ConfirmAdvGiftBox"), open, {});
    });
}

void InstanceDetailFrame::OfferBuff()
{
    AdsMgr::TryLoadRewardAd("instanceBuff");
    const PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
    advBuffCfg = shop ? Game::GDHolder()->GetRandomAdvBuff(!LevelUp::IsReputationFull(*shop)) : nullptr;
    if (!advBuffCfg)
        return;
    Game::PlayerRecord().bTrainOrAdvAskedToday = true;
    UIUtil::ShowNPCDialog(Texts::Get("promotion_offer", {advBuffCfg->Name(), advBuffCfg->Offer()}),
                          GameIds::foodAssociation, [this] { ConfirmBuff(); });
}

void InstanceDetailFrame::ConfirmBuff()
{
    UIUtil::ShowCommonDialog(Texts::Get("promotion_ask", {advBuffCfg->Offer()}),
                             [this] { AdsMgr::Reward("instanceBuff", {}, [this] { GrantBuff(); }); }, {});
}

void InstanceDetailFrame::GrantBuff()
{
    PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
    if (!shop || !advBuffCfg)
        return;
    UIUtil::ShowToast(Texts::Get("sys_hint_gotBuff") + advBuffCfg->Effect());
    bShowAdv4MoreCustomer = false;
    Game::PlayerRecord().dayLeft4NextBuffAdv = 1;
    shop->AddEffect(*advBuffCfg, 1);
    if (!IsActive() || !instanceCfg)
        return;
    if (instanceCfg->IsOutdated())
        instanceCfg->ModifyDailyInstance(*shop);
    CallWapperFunction("RefreshUI");
}
