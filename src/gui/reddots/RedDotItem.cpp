#include "RedDotItem.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"
#include <algorithm>

namespace
{
PBViewShop *shop()
{
    return RedDotItem::selectedShop ? RedDotItem::selectedShop() : nullptr;
}

template <class List, class IsNew> int countIf(const List &list, IsNew isNew)
{
    return int(std::count_if(list.begin(), list.end(), isNew));
}

int countOf(RedDotItem::DataType source)
{
    const DataSysUser &data = *Game::User();
    const PBViewUser &user = *data.viewUser;
    switch (source) {
    case RedDotItem::CustomerMsg:
        return shop() ? countIf(shop()->customerMsgList, [](const PBShopMessage &msg) { return !msg.bRead; }) : 0;
    case RedDotItem::PhoneMsg:
        return 0;
    case RedDotItem::NewDish:
        return shop() ? countIf(shop()->dishesOnMenu, [](const PBViewDish &dish) { return dish.bNew; }) : 0;
    case RedDotItem::Achieve1:
    case RedDotItem::Achieve2:
    case RedDotItem::Achieve3:
        return user.bDailyTasks ? data.GetAchievementNumberReady2GetRewardByTab(source - RedDotItem::Achieve1 + 1) : 0;
    case RedDotItem::NewDishLearned:
        return int(data.GetNewlyLearnedDishes(-1).size());
    case RedDotItem::AchieveAll:
        return user.bDailyTasks ? data.GetAchievementNumberReady2GetReward() + data.GetDailyTaskNumberReady2GetReward()
                + data.GetAvailableSignInReward()
                                : 0;
    case RedDotItem::QuizContestOpen:
        return Game::World()->currentWorldEffect.quizContest;
    case RedDotItem::Mail:
        return data.GetUnreadMailCount();
    case RedDotItem::News:
        return RedDotItem::unreadNews ? RedDotItem::unreadNews() : 0;
    case RedDotItem::MailAndNews:
        return countOf(RedDotItem::Mail) + countOf(RedDotItem::News);
    case RedDotItem::BagItem:
        return int(user.newlyGotItemsInBag.size());
    case RedDotItem::NewDishAndNewBagItem:
        return countOf(RedDotItem::BagItem) + countOf(RedDotItem::NewDishLearned);
    case RedDotItem::NewFood:
        return user.bDailyTasks ? int(user.newlyFoundDishes.size()) : 0;
    case RedDotItem::SignIn:
        return user.bSignIn && data.IsAnySignInOrNBReward2Get();
    }
    return 0;
}

void refreshHome()
{
    if (GUIFrame *home = Game::GUIFrameMgr()->GetFrame(GUIFrameID::MainUIFrame); home && home->IsActive())
        home->CallWapperFunction("RefreshRedDots");
}
} // namespace

void RedDotItem::RefreshNumber()
{
    number = Game::User() ? countOf(dataSrc) : 0;
    setVisible(number != 0);
    emit counted();
}

void RedDotItem::OnRead()
{
    switch (dataSrc) {
    case CustomerMsg:
        if (shop())
            for (PBShopMessage &msg : shop()->customerMsgList)
                msg.bRead = true;
        break;
    case NewDishLearned:
        Game::User()->MarkNewlyLearnedDishes(-1);
        refreshHome();
        break;
    case BagItem:
        Game::User()->viewUser->newlyGotItemsInBag.clear();
        break;
    case NewFood:
        refreshHome();
        break;
    default:
        break;
    }
    setVisible(false);
}

QString RedDotItem::Text() const
{
    constexpr int most = 9;
    if (number == 0)
        return {};
    return number > most || dataSrc == SignIn ? QStringLiteral("!") : QString::number(number);
}
