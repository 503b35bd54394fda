#include "LoginState.h"
#include "LoginFrame.h"
#include "data/DataSysFact.h"
#include "data/GameServer.h"
#include "data/OpenSlot.h"
#include "data/Texts.h"
#include "data/saves/SaveLoadMgr.h"
#include "engine/device/NativeSide.h"
#include "engine/files/Settings.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/People.h"
#include "online/HttpSender.h"
#include "online/ThirdPartyLoginMgr.h"
#include "shell/App.h"
#include "shell/Clock.h"
#include "shell/Game.h"
#include "shell/SysUtil.h"
#include "shell/UIDebugger.h"
#include "shell/states/GameStateFactory.h"
#include "shell/states/GameStateMgr.h"
#include "shell/states/LogicSceneMgr.h"
#include "shell/states/OperationMgr.h"
#include <QCoreApplication>

static const StateClass<LoginState> loginState;

static const struct LoginListener {
    LoginListener()
    {
        ThirdPartyLoginMgr::OnLogin.add([] { LoginFrame::Instance()->On3rdPartyLoginSuccess(); });
        ThirdPartyLoginMgr::OnLogout.add(LoginState::Return);
        ThirdPartyLoginMgr::OnWait.add(
            [](bool waits) { waits ? UIUtil::ShowNetWorking("sys_networking") : UIUtil::CloseNetWorking(); });
    }
} listener;

LoginState::LoginState()
    : GameState(ST_LOGIN)
    , cloudSaveLoaded(SaveLoadMgr::cloudSaveLoaded.add([](int slot) {
        LoginState *login = Active();
        if (!login)
            return;
        if (const SaveSlotInfo *onServer = login->GetSlotInfo(slot))
            Game::User()->charId = onServer->charId;
        Game::GUIFrameMgr()->DeActive(GUIFrameID::loginFrame);
        login->SwitchToMainFrame();
    }))
{
}

LoginState::~LoginState()
{
    SaveLoadMgr::cloudSaveLoaded.remove(cloudSaveLoaded);
}

LoginState *LoginState::Active()
{
    return dynamic_cast<LoginState *>(Game::GameStateMgr()->ActiveState());
}

void LoginState::Return()
{
    OpenSlot::Keep();
    Game::GUIFrameMgr()->CloseAllNow();
    DataSysFact::Clear(*Game::DataMgr());
    Game::GameStateMgr()->ActiveState()->Release();
    Game::GameStateMgr()->SwitchThroughLoading(ST_LOGIN, "loading");
}

void LoginState::Enter(const GameStateParamPtr &)
{
    qInfo("LoginState State Begin...");
    UIDebugger::UpdateUIDebugString("login", 1);
    Game::LogicSceneMgr()->SetOpMgr(nullptr);
    OpenSlot::LeaveDay();
    bLoadingExistingLocalSaveSlot = false;
    HttpSender::Connect();
    Game::GUIFrameMgr()->Active(GUIFrameID::loginFrame);
}

void LoginState::GetDeviceId()
{
    if (Settings::integer("agreed") != 0)
        UIUtil::deviceId = std::max(0, Settings::integer("deviceId"));
}

void LoginState::CheckFangChenMi(const QString &accountId)
{
    NativeSide::instance().call("doAntiAddiction", {{"accountId", accountId}});
}

void LoginState::AfterLoginSucess()
{
    SaveLoadMgr::CheckSaveFolder();
    SaveLoadMgr::SaveVersionInfo();
    if (App::Game()->bOfflineMode)
        LoginFrame::Instance()->OnTryLoginSuccess();
    else
        GameServer::Ask(&GameServer::SendGetAllChars);
}

void LoginState::SwitchToMainFrame()
{
    if (const DataSysUser *user = Game::User(); user && user->charId.isEmpty()) {
        UIUtil::ShowCommonDialog(Texts::Get("sys_hint_unkownError"), {});
        return;
    }
    qInfo("logged in, now goto main state");
    Game::GUIFrameMgr()->FadeInDarkScreen();
    App::TimeClock()->SetTimer(0.5f, [this] { SwithToMainAfterTime(); });
}

void LoginState::SwithToMainAfterTime()
{
    Mgr()->SwitchThroughLoading(ST_BUILDING, "main");
}

void LoginState::OnGetAllCharsOk(const std::vector<SaveSlotInfo> &onServer)
{
    saveSlots = onServer;
    using Login = ThirdPartyLoginMgr;
    const auto hasLocalSave = [](int channel) { return SaveLoadMgr::ChannelHasSave(channel); };
    const bool hasCloudSave =
        std::any_of(onServer.begin(), onServer.end(), [](const SaveSlotInfo &slot) { return slot.bHasBin; });
    const bool mustChooseSaves = Login::GetInstance()->currentChannel == Login::partner && !hasCloudSave
        && hasLocalSave(Login::partner) && (hasLocalSave(Login::guest) || hasLocalSave(Login::qq));
    if (!mustChooseSaves)
        GameServer::Ask(&GameServer::SendGetVersion);
}

void LoginState::OnGetVersionOk(const QString &version)
{
    const auto numbers = [](const QString &text) {
        const SysUtil::VersionCode code = SysUtil::GetVersionCode(text);
        return std::array{code.main, code.sub, code.minor};
    };
    if (numbers(QCoreApplication::applicationVersion()) < numbers(version))
        UIUtil::ShowCommonDialog(Texts::Get("sys_hint_newVersionAvaiable").replace("{0}", version),
                                 [this] { OnConfirmNewVersion(); });
    else
        OnConfirmNewVersion();
}

void LoginState::OnConfirmNewVersion()
{
    GameServer::Ask(&GameServer::SendGetUnixTime);
}

void LoginState::OnCreateCharOk(int slotId, int mana, int coin, const QString &charId)
{
    const QString name = Game::PlayerRecord().myRole.name;
    SetSlotInfo(slotId, mana, coin, name.isEmpty() ? Texts::Get("login_noName") : name, charId);
    GameServer::Ask(&GameServer::SendSelectChar, slotId);
    if (!bLoadingExistingLocalSaveSlot)
        Game::GUIFrameMgr()->DeActive(GUIFrameID::CreatePlayerAvatarFrame);
    SwitchToMainFrame();
}

void LoginState::OnSelectCharOk(int)
{
    if (Settings::integer("cookScoreUploadDone") != 0)
        return;
    Game::User()->SendCookScore();
    Settings::set("cookScoreUploadDone", 1);
}

void LoginState::OnGetCharBinOk(int charIndex, const QString &chunk)
{
    if (SaveLoadMgr::DoLoadCloudSaveV2(charIndex, chunk))
        return;
    corruptedSaveSlot = charIndex;
    UIUtil::ShowLossDialog(Texts::Get("sys_hint_deleteCorruptSave"), [this] { OnConfirmDeleteCorruptedSave(); });
}

void LoginState::OnConfirmDeleteCorruptedSave()
{
    if (const int slot = std::exchange(corruptedSaveSlot, -1); slot > 0)
        GameServer::Ask(&GameServer::SendDeleteChar, slot);
}

const LoginState::SaveSlotInfo *LoginState::GetSlotInfo(int idx) const
{
    const auto found =
        std::find_if(saveSlots.begin(), saveSlots.end(), [idx](const auto &slot) { return slot.charIndex == idx; });
    return found == saveSlots.end() ? nullptr : &*found;
}

void LoginState::SetSlotInfo(int idx, int mana, int coin, const QString &name, const QString &charId)
{
    auto *slot = const_cast<SaveSlotInfo *>(GetSlotInfo(idx));
    if (!slot) {
        slot = &saveSlots.emplace_back();
        slot->charIndex = idx;
    }
    slot->charName = name;
    slot->mana = mana;
    slot->coin = coin;
    slot->charId = charId;
}

void LoginState::DeleteSlotInfo(int idx)
{
    if (const SaveSlotInfo *slot = GetSlotInfo(idx))
        saveSlots.erase(saveSlots.begin() + (slot - saveSlots.data()));
    LoginFrame::Instance()->RefreshSaveSlotNames();
}
