#include "NewOwnerGifts.h"
#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/user/money/Rewards.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include <algorithm>

int NewOwnerGifts::Of(int day)
{
    if (day == days)
        return Game::IsIAPEnabled() ? 112043 : 112037; // a recipe
    return day == 1 ? 114003 : 115001;
}

bool NewOwnerGifts::IsReceived(int day)
{
    const DataSysUser &user = *Game::User();
    if (day < days)
        return user.viewUser->loginDayRewardStatus >= day;
    const BagItemConfig *recipe = Game::GDHolder()->GetBagItemConfig(Of(day));
    return user.HasBagItem(Of(day)) || (recipe && user.IsDishLearned(recipe->effectParam1));
}

bool NewOwnerGifts::IsReady(int day)
{
    const int taken = Game::PlayerRecord().loginDayRewardStatus;
    return !IsReceived(day) && Game::PlayerRecord().loginDayz >= day && taken >= day - 1;
}

void NewOwnerGifts::Take(int day)
{
    if (day < 1 || day > days)
        return;
    if (!IsReady(day))
        return Notices::say(Texts::Get(IsReceived(day) ? "sys_hint_alreadyGot" : "sys_hint_notDone"));
    int &taken = Game::PlayerRecord().loginDayRewardStatus;
    taken = std::max(taken, day);
    Rewards::Give({.items = {{Of(day)}}, .from = Rewards::SignIn});
    PlayerEvents::news();
}
