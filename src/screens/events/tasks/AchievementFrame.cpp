#include "AchievementFrame.h"
#include "TaskRows.h"
#include "data/PlayerEvents.h"
#include "data/user/goals/Achievements.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Events.h"
#include "shell/Game.h"

static const FrameClass<AchievementFrame> achievements(GUIFrameID::AchievementFrame);

AchievementFrame::AchievementFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    needResBarType = eWithoutClander; // rewards fly to the resource bar
}

void AchievementFrame::RegisterHandlers()
{
    On("BtnCloseAchievementMsg", [this] {
        PlayerEvents::news();
        Close();
    });
    On("ClickAchievementTabMsg", [this](const GUIMsg &msg) { CallWapperFunction("ShowPage", msg._int); });
    On("ClickMedalMsg", [this](const GUIMsg &msg) {
        TaskRows::TakeMedal(msg._int);
        CallWapperFunction("RefreshPage");
    });
}

void AchievementFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("ShowPage", StartPage());
}

void AchievementWrapper::ShowPage(int page)
{
    tab = page;
    RefreshPage();
}

void AchievementWrapper::RefreshPage()
{
    const UserAchievements &medals = *Game::User<UserAchievements>();
    tabs.clear();
    for (const char *name : {"tasks_work", "tasks_life", "tasks_legend"})
        tabs << TaskRows::Tab(name, medals.GetAchievementNumberReady2GetRewardByTab(int(tabs.size()) + 1));
    rows = TaskRows::Medals(tab + 1);
    emit changed();
}

#include "moc_AchievementFrame.cpp"
