#include "Promotion.h"
#include "data/OpenSlot.h"
#include "data/company/Shops.h"
#include "data/records/PBViewUser.h"
#include "data/user/money/Rewards.h"
#include "design/GameDesignHolder.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include <cmath>

namespace
{
using Promotion::Offer;

PBViewUser &user()
{
    return Game::PlayerRecord();
}

Offer treatForBody(const PBViewShop &)
{
    constexpr int almostMost = 48, yoga = 114001, swiftNest = 114002;
    if (user().myRole.strength <= almostMost)
        return {yoga, 1};
    return user().myRole.charm <= almostMost ? Offer{swiftNest, 1} : Offer{};
}

Offer coins(const PBViewShop &shop)
{
    constexpr int poor = 10000;
    if (user().myCompany.cash >= poor)
        return {};
    return {Promotion::Coins, int(std::ceil(std::sqrt(shop.level) * 100 + 100 + shop.level * 23))};
}

Offer dishBook(const PBViewShop &shop)
{
    const PBViewDish *onMenu = shop.GetRandomDishOnMenuNotFullExp();
    const DishConfig *dish = onMenu ? Game::GDHolder()->GetDishConfig(onMenu->type) : nullptr;
    const BagItemConfig *book = dish ? Game::GDHolder()->GetDishProficencyBookByCategory(dish->category) : nullptr;
    return book ? Offer{book->id, Game::IsIAPEnabled() ? 1 : 2} : Offer{};
}

Offer buff(const PBViewShop &shop)
{
    constexpr int customerFlow = 3;
    return shop.HasEffect(customerFlow) ? Offer{} : Offer{Promotion::ShopBuff, 1};
}

struct Row {
    int PBViewUser::*ticket;
    Offer (*offer)(const PBViewShop &shop);
};
constexpr Row promotions[] = {
    {&PBViewUser::promotionTypeATicket, treatForBody},
    {&PBViewUser::promotionTypeBTicket, coins},
    {&PBViewUser::promotionTypeCTicket, dishBook},
    {&PBViewUser::promotionTypeDTicket, buff},
};

void useTicket(int PBViewUser::*ticket)
{
    user().*ticket = std::max(0, user().*ticket - 1);
}
} // namespace

void Promotion::Choose()
{
    offer = {};
    std::vector<const Row *> held;
    for (const Row &row : promotions)
        if (user().*row.ticket > 0)
            held.push_back(&row);
    const PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
    if (shop && !held.empty())
        offer = held[size_t(Random::draw(0, int(held.size())))]->offer(*shop);
}

void Promotion::Take()
{
    constexpr int bookCategory = 105;
    const OpenSlot::Batch saves;
    if (offer.kind == Coins) {
        useTicket(&PBViewUser::promotionTypeBTicket);
        Rewards::Give({.coins = offer.count, .from = Rewards::Lottery});
    } else if (offer.kind == ShopBuff) {
        useTicket(&PBViewUser::promotionTypeDTicket);
        PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
        const OperationConfig *operation = Game::GDHolder()->GetShopOperationConfig(ShopBuff);
        if (shop && operation)
            shop->AddEffect(*operation, buffDays);
    } else if (const BagItemConfig *item = Game::GDHolder()->GetBagItemConfig(offer.kind)) {
        useTicket(item->category == bookCategory ? &PBViewUser::promotionTypeCTicket
                                                 : &PBViewUser::promotionTypeATicket);
        Rewards::Give({.items = {{item->id, offer.count}}, .from = Rewards::Advert});
    }
    OpenSlot::SaveUser();
    Choose();
}
