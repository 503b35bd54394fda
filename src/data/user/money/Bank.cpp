#include "Bank.h"
#include "Purchase.h"
#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "data/user/ItemUse.h"
#include "design/GameConfig.h"
#include "design/PickOne.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include <algorithm>

namespace
{
// What lies in a gift box.
class Box
{
public:
    Box &add(const BagItemConfig *item)
    {
        if (item)
            gift.items.push_back({item->id});
        return *this;
    }
    Box &addFood() { return add(design.GetRandomFoodForTravelCity(design.GetRandomTravelCity())); }
    Box &addVoucher() // for goods that the player can use; without any, a food
    {
        auto vouchers = design.GetAllBagItemConfigWithCategory(BagItemConfig::ingredientTicket);
        std::erase_if(vouchers, [](const BagItemConfig *one) { return !ItemUse::WhyUseless(*one).isEmpty(); });
        return vouchers.empty() ? addFood() : add(pick(vouchers));
    }
    Box &addCard() { return add(design.GetRandomCard()); }
    Box &addItem(int id) { return add(design.GetBagItemConfig(id)); }
    bool FindsNoRoom() const // the bag is full of everything in it
    {
        return std::ranges::all_of(gift.items,
                                   [](const Rewards::Item &item) { return Game::PlayerRecord().IsBagFullOf(item.id); });
    }
    void Open() const { Rewards::Give(gift); }

private:
    const GameDesignHolder &design = *Game::GDHolder();
    Rewards::Gift gift;
};
} // namespace

int Bank::GiftBoxPrice()
{
    return Game::IsIAPEnabled() ? 50 : 200;
}

bool Bank::Exchange(const GameDesignHolder::mana2Item &row)
{
    Rewards::Gift gift;
    gift.from = Rewards::Exchange;
    if (row.category == coins)
        gift.coins = row.coins;
    else if (row.category == stamina)
        gift.stamina = row.coins;
    else
        return false;
    return Purchase::Pay({.diamonds = row.mana}, [gift] {
        Rewards::Give(gift);
        Notices::say(Texts::Get("sys_hint_exchangeDone"));
    });
}

bool Bank::BuyGiftBox()
{
    Box box;
    for (int foods = foodsInBox; foods > 0; --foods)
        box.addFood();
    box.addItem(GameIds::Item::fizz);
    for (int vouchers = vouchersInBox; vouchers > 0; --vouchers)
        box.addVoucher();
    for (int cards = Random::draw(fewestCardsInBox, mostCardsInBox + 1); cards > 0; --cards)
        box.addCard();
    if (box.FindsNoRoom()) {
        Notices::say(Texts::Get("market_bagFull"));
        return false;
    }
    return Purchase::Pay({.diamonds = GiftBoxPrice()}, [box] { box.Open(); });
}

void Bank::OpenAdvertGiftBox()
{
    DataSysUser &user = *Game::User();
    user.CountRewardAd("getGiftBox");
    Box().addFood().addItem(GameIds::Item::speedCard).addVoucher().Open();
    user.UpdateDailyTaskStatus(GameConfig::DailyTaskType::advGiftBox, 1);
    ++user.viewUser->advGiftBoxGot;
}
