#include "NewShops.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/user/money/Purchase.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

std::vector<const ShopConfig *> NewShops::Missing()
{
    std::vector<const ShopConfig *> missing;
    for (const auto &[id, shop] : Game::GDHolder()->GetAllShopConfDic())
        if (shop->bPlayerUse && shop->bAvailable && !Game::User()->HasCertainCafe(id))
            missing.push_back(shop);
    return missing;
}

const ShopConfig *NewShops::Required(int type)
{
    const auto &shops = Game::PlayerRecord().myCompany.allShops;
    const int last = shops.empty() ? 0 : shops.back()->type;
    return Game::GDHolder()->GetShopConfig(type > 0 ? type - 1 : last);
}

bool NewShops::IsReady(int type)
{
    constexpr int grown = 20;
    const ShopConfig *required = Required(type);
    const PBViewShop *shop = required ? Game::User()->GetShopByType(required->id) : nullptr;
    return shop && shop->level >= grown;
}

void NewShops::Found(int type, std::function<void()> then)
{
    const ShopConfig *shop = Game::GDHolder()->GetShopConfig(type);
    if (!shop || Game::User()->HasCertainCafe(type))
        return;
    Purchase::Pay({.coins = shop->newShopCost}, [shop, then = std::move(then)] {
        DataSysUser &user = *Game::User();
        user.Check2ShowNewAchievementNotification(GameConfig::AchievementType::maxCafeCount, 1);
        user.CreateNewShop(shop->id, false, shop->Name());
        OpenSlot::SaveAll();
        then();
    });
}
