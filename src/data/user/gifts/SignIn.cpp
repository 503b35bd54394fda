#include "SignIn.h"
#include "data/Notices.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/records/PBViewUser.h"
#include "data/user/Days.h"
#include "design/GameConfig.h"
#include "shell/Game.h"

static QDate today()
{
    return Game::User<UserDays>()->serverDt.clock().date();
}

Rewards::Gift SignIn::GiftOf(int day, Table table)
{
    constexpr int favourite = -1, diamonds = 0; // any other number is a bag item
    using Item = GameIds::Item;
    constexpr int secondPracticeBook = Item::practiceBook + 1;
    constexpr int gifts[][7] = {
        {Item::kindWords, diamonds, Item::fizz, favourite, Item::overtimeCard, Item::fizz, diamonds},
        {diamonds, diamonds, Item::fizz, Item::practiceBook, Item::overtimeCard, secondPracticeBook, favourite},
    }; // the seventh day first
    int gift = gifts[table][day % 7];
    if (gift == diamonds)
        return {.diamonds = !Game::IsIAPEnabled() ? 50 : day % 7 == 0 ? 20 : 10, .from = Rewards::SignIn};
    if (gift == favourite)
        gift = Game::PlayerRecord().myRole.favoriteFood;
    return gift > 0 ? Rewards::Gift{.items = {{gift}}, .from = Rewards::SignIn} : Rewards::Gift{};
}

bool SignIn::IsTaken(int day)
{
    const PBViewUser &user = Game::PlayerRecord();
    const auto mark = user.signinRewardGotStatus.find(day);
    return mark != user.signinRewardGotStatus.end() && mark->second && day != user.openedGift;
}

bool SignIn::IsAvailable()
{
    const PBViewUser &user = Game::PlayerRecord();
    return user.openedGift > 0 || !IsTaken(user.signInDays);
}

bool SignIn::Open()
{
    PBViewUser &user = Game::PlayerRecord();
    if (user.openedGift > 0)
        return true;
    if (IsTaken(user.signInDays)) {
        Notices::say(Texts::Get("signIn_tomorrow"));
        return false;
    }
    today().getDate(&user.signInYear, &user.signInMonth, &user.signInDay);
    user.bNewSaveFirstDay = false;
    user.signinRewardGotStatus[user.signInDays] = true;
    user.openedGift = user.signInDays;
    return true;
}

void SignIn::Take(int times, Table table)
{
    if (!Open())
        return;
    Rewards::Gift gift = GiftOf(std::exchange(Game::PlayerRecord().openedGift, 0), table);
    gift.diamonds *= times;
    for (Rewards::Item &item : gift.items)
        item.count *= times;
    Rewards::Give(gift);
    PlayerEvents::news();
}

void SignIn::GiveForgotten()
{
    const PBViewUser &user = Game::PlayerRecord();
    const QDate opened(user.signInYear, user.signInMonth, user.signInDay);
    if (user.openedGift == 0 || isAsking || opened == today())
        return;
    Take();
    Notices::cheer(Texts::Get("signIn_paidLater"));
}
