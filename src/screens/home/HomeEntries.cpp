// The buttons and posters around the pages of the home screen.
#include "MainUIFrame.h"
#include "data/DataSysUser.h"
#include "data/world/Market.h"
#include "design/GameConfig.h"
#include "engine/files/Settings.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/posters/UIPosterMgr.h"
#include "shell/App.h"
#include "shell/Game.h"
#include <QDesktopServices>
#include <QUrl>

namespace
{
enum Function { decoration = 18, tasks = 19, market = 21, signIn = 22 };
enum EventsPage { signInPage, slotMachinePage, chefContestPage, quizPage, lotteryPage };
} // namespace

void MainUIFrame::RegisterEntries()
{
    const auto user = [] { return Game::User()->viewUser; };
    const auto visits = [this](const char *msg, int frame) {
        OnCalm(msg, [this, frame](const GUIMsg &) { Visit(frame); });
    };
    visits("BtnSettingMsg", GUIFrameID::SettingsUIFrame);
    visits("BtnBagMsg", GUIFrameID::BagFrame);
    visits("ViewLearnedDishesMsg", GUIFrameID::LearnedDishesFrame);
    visits("ClickNewsBtnMsg", GUIFrameID::MailFrame);
    OnCalm("ClickTaskMsg", [this](const GUIMsg &) { Visit(GUIFrameID::DailyTaskFrame, currentTaskType); });
    OnCalm("ShowPediaMsg",
           [this, user](const GUIMsg &) { user()->bPedia ? Visit(GUIFrameID::PediaFrame) : SayLocked(); });
    OnCalm("CheckPhoneMsg", [](const GUIMsg &) { SayLocked(); });
    OnCalm("ShowAchieveMsg", [this, user](const GUIMsg &) {
        user()->bDailyTasks ? Visit(GUIFrameID::AchievementFrame) : SayUnlockLevel(tasks);
    });
    OnCalm("ShowRankMsg", [this](const GUIMsg &) {
        if (!App::Game()->bOfflineMode)
            GoTo(GUIFrameID::RankFrame);
    });
    OnCalm("SignInRewardMsg", [this](const GUIMsg &) { HandleSignInRewardMsg(); });
    OnCalm("ClickPosterMsg", [this](const GUIMsg &msg) { HandleClickPosterMsg(msg._int); });
    On("SwitchPosterMsg", [this] { CallWapperFunction("ShowPosters"); });
    On("ShowNewGameMsg", [this] { CallWapperFunction("ShowNewGameMsg"); });
    On("ClickNewGameMsg", [this](const GUIMsg &msg) { ClickNewGameMsg(msg._int); });
    OnAlways("ClicMarketTabMsg", [user] {
        if (!user()->bMarket)
            SayUnlockLevel(market);
    });
    OnAlways("ClickRoomMsg", [user] {
        if (!user()->bRoomDeco)
            SayUnlockLevel(decoration);
    });
    // What these open is still to come.
    for (const char *msg :
         {"BuyCoinMsg", "BuyManaMsg", "BuyPowerMsg", "ClickMarketMsg", "SelectEmployeeMsg", "ShopSelectedMsg",
          "TryNewEmployeeMsg", "PlayerRoleDetailMsg", "BtnRoomMsg", "BuyDecoMsg", "ClickAdvBtn1Msg"})
        On(msg, [] { SayLocked(); });
}

// The button changes with what there is to get; SideEntriesView shows the same order.
void MainUIFrame::HandleSignInRewardMsg()
{
    const DataSysUser &data = *Game::User();
    const PBViewUser &user = *data.viewUser;
    if (!user.bSignIn)
        return SayUnlockLevel(signIn);
    if (data.IsAnySignInOrNBReward2Get())
        return Visit(GUIFrameID::EventEntranceFrame, signInPage);
    if (user.bLottery && user.lotteryTimes < GameConfig::maxLotteryPerDay)
        return Visit(GUIFrameID::EventEntranceFrame, lotteryPage);
    if (data.HasTigerMachineTicket())
        return Visit(GUIFrameID::EventEntranceFrame, slotMachinePage);
    if (!user.bMarket)
        return SayUnlockLevel(market);
    startPageIndex = MarketPage;
    startMarketIndex = Market::grocery;
    ChangeFrame();
}

void MainUIFrame::HandleClickPosterMsg(int type)
{
    using Poster = UIPosterMgr;
    switch (type) {
    case Poster::shopInfo:
        return Visit(GUIFrameID::ShopReportFrame);
    case Poster::promotion2:
        return Visit(GUIFrameID::EventEntranceFrame, quizPage);
    case Poster::promotion3:
        return Visit(GUIFrameID::PediaFrame);
    case Poster::tips:
        return Visit(GUIFrameID::TipsFrame);
    case Poster::challenge:
        return GoTo(GUIFrameID::ChallengeFrame);
    case Poster::tigerMachine:
        return Visit(GUIFrameID::EventEntranceFrame, slotMachinePage);
    case Poster::chefContest:
        return Visit(GUIFrameID::EventEntranceFrame, chefContestPage);
    case Poster::headHunt:
        return Visit(GUIFrameID::SearchResultFrame);
    }
}

// Where the same makers' other games are sold is a setting: without an address there is nothing to open.
void MainUIFrame::ClickNewGameMsg(int game)
{
    constexpr int reward = 10;
    constexpr int byAchievement = 1;
    if (game != 1 && game != 2)
        return;
    const QUrl page(Settings::text(QStringLiteral("newGame%1").arg(game)));
    if (page.scheme() != "https")
        return;
    PBViewUser &user = *Game::User()->viewUser;
    int &got = game == 1 ? user.newGame1RewardGot : user.newGame2RewardGot;
    QDesktopServices::openUrl(page);
    if (got == 0) {
        got = reward;
        Game::User()->TryAddMana(reward, byAchievement);
    }
    CallWapperFunction("RefreshNewGameReward");
}
