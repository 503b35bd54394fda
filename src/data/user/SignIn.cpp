#include "SignIn.h"
#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "design/GameConfig.h"
#include "shell/Game.h"

Rewards::Gift SignIn::GiftOf(int day)
{
    const int food = Game::User()->viewUser->myRole.favoriteFood;
    const int diamonds = Game::IsIAPEnabled() ? 10 : 50;
    switch (day % 7) {
    case 2:
    case 5:
        return {.items = {{114003}}, .from = Rewards::SignIn};
    case 3:
        return food > 0 ? Rewards::Gift{.items = {{food}}, .from = Rewards::SignIn} : Rewards::Gift{};
    case 4:
        return {.items = {{117001}}, .from = Rewards::SignIn};
    case 0:
        return {.items = {{114005}}, .from = Rewards::SignIn};
    default:
        return {.diamonds = diamonds, .from = Rewards::SignIn};
    }
}

bool SignIn::IsTaken(int day)
{
    const auto &marks = Game::User()->viewUser->signinRewardGotStatus;
    const auto mark = marks.find(day);
    return mark != marks.end() && mark->second;
}

bool SignIn::IsAvailable()
{
    return !IsTaken(Game::User()->viewUser->signInDays);
}

void SignIn::Take(int times)
{
    PBViewUser &user = *Game::User()->viewUser;
    if (!IsAvailable())
        return Notices::say(Texts::Get("sys_hint_alreadyGot"));
    const QDate today = Game::User()->serverDt.clock().date();
    user.signInYear = today.year();
    user.signInMonth = today.month();
    user.signInDay = today.day();
    user.bNewSaveFirstDay = false;
    user.signinRewardGotStatus[user.signInDays] = true;

    Rewards::Gift gift = GiftOf(user.signInDays);
    gift.diamonds *= times;
    for (Rewards::Item &item : gift.items)
        item.count *= times;
    Rewards::Give(gift);
    PlayerEvents::news();
}
