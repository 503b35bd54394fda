// Brings the game server's answers to the screens that wait for them.
#include "data/DataSysUser.h"
#include "data/GameServer.h"
#include "gui/DebugAction.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "online/HttpHandler.h"
#include "online/UserLogMgr.h"
#include "screens/login/FangChenMiFrame.h"
#include "screens/login/LoginFrame.h"
#include "screens/login/LoginState.h"
#include "screens/news/MailFrame.h"
#include "screens/rank/RankFrame.h"
#include "screens/settings/SettingFrame.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

namespace
{
// Makes a listener that calls a function of the login state while that state is active.
template <class... Args, class... Taken> auto login(void (LoginState::*operation)(Taken...))
{
    return [operation](Args... args) {
        if (LoginState *state = LoginState::Active())
            (state->*operation)(args...);
    };
}

template <class Frame, class... Args> auto screen(void (Frame::*operation)(Args...))
{
    return [operation](Args... args) {
        if (Frame::Instance)
            (Frame::Instance->*operation)(args...);
    };
}

void createdChar(int slot, int diamonds, int coins, const QString &charId)
{
    if (LoginState *state = LoginState::Active())
        return state->OnCreateCharOk(slot, diamonds, coins, charId);
    if (auto *state = Game::GameStateMgr()->Get<LoginState>(ST_LOGIN))
        state->SetSlotInfo(slot, diamonds, coins, Game::PlayerRecord().myRole.name, charId);
    GameServer::Ask(&GameServer::SendSelectChar, slot);
}

void gotServerTime(DateTime now)
{
    if (!LoginState::Active())
        return;
    if (auto *form = dynamic_cast<FangChenMiFrame *>(Game::GUIFrameMgr()->GetFrame(GUIFrameID::IdFangChenMiFrame)))
        form->serverDt = now;
    LoginFrame::Instance()->OnTryLoginSuccess();
}

void gotNotices(const HttpHandler::NoticeTexts &notices)
{
    if (!LoginState::Active())
        return;
    LoginFrame &frame = *LoginFrame::Instance();
    frame.allNotices.clear();
    for (const auto &[title, text] : notices)
        frame.allNotices.push_back({title, text});
    frame.OnGetNoticeDone();
}

void relogin()
{
    if (DataSysUser *user = Game::User())
        user->ClearAllDataChangeEvent();
    LoginState::Return();
}

const struct Listeners {
    Listeners()
    {
        using namespace HttpHandler;
        OnBusy.add(
            [](const QString &text) { text.isEmpty() ? UIUtil::CloseNetWorking() : UIUtil::ShowNetWorking(text); });
        OnRelogin.add(relogin);
        OnOffline.add([] {
            if (LoginState::Active())
                Game::GUIFrameMgr()->Active(GUIFrameID::loginFrame);
            else
                relogin();
        });
        OnTryLoginSuccess.add(login<QString>(&LoginState::OnTryLoginSuccess));
        OnLoginFailed.add([] { LoginFrame::Instance()->OnLoginFailed(); });
        OnGetAllCharsOk.add(login<Slots>(&LoginState::OnGetAllCharsOk));
        OnGetCharBinOk.add(login<int, QString>(&LoginState::OnGetCharBinOk));
        OnCreateCharOk.add(createdChar);
        OnDeleteCharOk.add(login<int>(&LoginState::OnDeleteCharOk));
        OnSelectCharOk.add(login<int>(&LoginState::OnSelectCharOk));
        OnGetVersionOk.add(login<QString>(&LoginState::OnGetVersionOk));
        OnServerTime.add(gotServerTime);
        OnGetNoticeDone.add(gotNotices);
        OnCreateCharOk.add([](int, int, int, const QString &) { StaticsUtil::GetInstance().SetUserLevel(1); });
        OnDeleteCharOk.add([](int) { StaticsUtil::GetInstance().SetUserLevel(0); });
        OnSelectCharOk.add([](int) {
            if (const DataSysUser *user = Game::User())
                StaticsUtil::GetInstance().SetUserLevel(user->GetCafeLevel4FunctionalityOpen());
        });
        OnBindChannelSuccess.add(screen(&SettingFrame::OnBindChannelSuccess));
        OnGiftCode.add([](bool isRight) {
            if (SettingFrame *settings = SettingFrame::Instance)
                isRight ? settings->OnUseGiftCodeSuccess() : settings->OnUseGiftCodeFailed();
        });
        OnMailList.add(screen(&MailFrame::RefreshMailList));
        OnMailAttachmentGot.add(screen(&MailFrame::OnMailAttachmentGot));
        OnSingleMailDeleted.add(screen(&MailFrame::OnSingleMailDeleted));
        OnCafeRank.add(screen(&RankFrame::RefreshRankDataOfPage1));
        OnCookScoreRank.add(screen(&RankFrame::RefreshRankDataOfPage2));
    }
} listeners;

const DebugAction actions[] = {
    {"Server", "Go offline", [](const QString &) { HttpHandler::Go2OfflineMode(); }},
    {"Server", "Send the log",
     [](const QString &) {
         UserLogMgr::Instance().Upload();
         UIUtil::ShowToast("see the log");
     }},
};
} // namespace
