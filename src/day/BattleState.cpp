#include "BattleState.h"
#include "BattleMgr.h"
#include "LevelStatics.h"
#include "Replay.h"
#include "data/DataSysMgr.h"
#include "data/PlayerEvents.h"
#include "data/saves/DataSysPlayBackData.h"
#include "engine/device/TimeSource.h"
#include "engine/scene/SceneCamera.h"
#include "engine/scene/SceneHost.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/UIScreen.h"
#include "gui/transitions/SwitchingUIFrame.h"
#include "kitchen/LevelInfo.h"
#include "kitchen/scene/BattleOperationMgr.h"
#include "online/AdsMgr.h"
#include "shell/Clock.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include "shell/states/GameStateMgr.h"
#include "shell/states/LogicSceneMgr.h"
#include "app/states/SwitchingState.h"

namespace
{
constexpr float loadTime = 0.5f; // the scene is still covered

// Where the camera stands, by the screen's height to its width.
QVector3D cameraPlace(double ratio)
{
    if (ratio >= 2.01)
        return {0, 0.49f, 0.97f};
    if (ratio >= 2)
        return {0, 0.429f, 1.271f};
    if (ratio > 1.9)
        return {0, 0.48f, 1.12f};
    return {0, 0.31f, 1.7f};
}

// FNV-1a: the same on every machine, which qHash is not.
int hashOf(const QByteArray &text)
{
    quint32 hash = 2166136261u;
    for (const char c : text)
        hash = (hash ^ quint8(c)) * 16777619u;
    return int(hash);
}
} // namespace

BattleState::BattleState()
    : GameState(ST_BATTLE)
{
    Instance = this;
}

BattleState::~BattleState()
{
    PlayerEvents::reputation.remove(reputationSubscription);
    if (Instance == this)
        Instance = nullptr;
}

void BattleState::Enter(const GameStateParamPtr &)
{
    Logger::Log("battle State Begin...");
    myStatics.reset(); // it listens to the last day's customers
    myBattleMgr = std::make_unique<BattleMgr>();
    myStatics = std::make_unique<LevelStatics>(*myBattleMgr);
    myBattleMgr->OnStart.add([this] { myStatics->Clear(); });
    myBattleMgr->OnFinish.add([] { IsPlayingPlayBack = false; });
    reputationSubscription = PlayerEvents::reputation.add([this](int delta) { myStatics->OnReputationChange(delta); });
    Game::LogicSceneMgr()->SetOpMgr(std::make_unique<BattleOperationMgr>());
    bInDay = true;
    bPaused = false;
    LoadTime = loadTime;
    if (currentBattleType == BattleType_Daily) {
        AdsMgr::TryLoadRewardAd("getGoal");
        AdsMgr::TryLoadRewardAd("recruit");
    }
}

void BattleState::Exit()
{
    Logger::Log("battle State exit...");
    IsPlayingPlayBack = false;
    myBattleMgr->Exit();
    Game::GUIFrameMgr()->DeActive(GUIFrameID::BattleUIFrame);
    PlayerEvents::reputation.remove(reputationSubscription);
    bInDay = false;
}

void BattleState::Update()
{
    const auto seconds = float(TimeSource::delta());
    if (LoadTime > 0) {
        LoadTime -= seconds;
        if (LoadTime <= 0)
            ReadyToShow();
    }
    if (!bPaused)
        myBattleMgr->Update(seconds);
    if (LevelInfo *kitchen = myBattleMgr->currentLevelInfo.get())
        kitchen->Update(seconds, bPaused);
}

void BattleState::ReadyToShow()
{
    if (auto *switching = Mgr()->Get<SwitchingState>(ST_SWITCHING))
        switching->ManulCloseDone();
    if (auto *curtain = Game::GUIFrameMgr()->Get<SwitchingUIFrame>(GUIFrameID::SwitchingFrame))
        curtain->FadeOut();
    UIUtil::EnableUIBg(false);
    InitCam();
    UIUtil::LightenScreenByScreenAnim();
    PrepareBattle();
}

void BattleState::InitCam() const
{
    auto *camera = qobject_cast<SceneCamera *>(SceneHost::find("Main Camera"));
    if (!camera)
        return;
    camera->place = cameraPlace(camera->screen.height() / camera->screen.width());
    emit camera->moved();
}

void BattleState::PrepareBattle()
{
    myBattleMgr->SetStatus(BattleStatus_Prepare);
    if (!IsPlayingPlayBack) {
        CurSeed = hashOf(TimeSource::local().clock().toString(Qt::ISODateWithMs).toUtf8());
        myBattleMgr->curRandom.SetRandomSeed(CurSeed);
    }
    Logger::Log(QString("PrepareBattle! seed %1").arg(CurSeed));
}

void BattleState::PauseGame(bool bPause)
{
    bPaused = bPause;
    if (myBattleMgr)
        myBattleMgr->Pause(bPause);
}

void BattleState::TryPauseGame()
{
    bPreviousPauseState = bPaused;
    if (!bPaused)
        PauseGame(true);
}

void BattleState::TryResumeGame()
{
    if (!bPreviousPauseState)
        PauseGame(false);
}

bool BattleState::PreparePlayback()
{
    const auto *records = Game::DataMgr()->Get<DataSysPlayBackData>(DS_PLAYBACKDATA);
    const auto data = records ? records->LoadPlayBackData() : nullptr;
    const auto replay = data ? PlaybackUtils::Decode(*data) : nullptr;
    if (!replay) {
        Logger::Log("Error:playBackData is null");
        return false;
    }
    myBattleMgr->DoClear();
    myBattleMgr->PrepareReplay(*replay);
    Game::GUIFrameMgr()->DeActive(GUIFrameID::BattleResultFrame);
    IsPlayingPlayBack = true;
    CurSeed = replay->RandomSeed;
    myBattleMgr->curRandom.SetRandomSeed(CurSeed);
    PrepareBattle();
    return true;
}
