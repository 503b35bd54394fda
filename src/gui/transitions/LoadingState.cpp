#include "LoadingState.h"
#include "engine/device/TimeSource.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/states/GameStateFactory.h"
#include "shell/states/GameStateMgr.h"
#include "shell/states/LevelMgr.h"
#include "shell/states/LogicSceneMgr.h"
#include "shell/states/OperationMgr.h"
#include <stdexcept>

static const StateClass<LoadingState> loadingState;

namespace
{
// Seconds that the loading page is shown before the scene begins to load.
float delayBefore(int nextState, int oldState)
{
    if (nextState == ST_BUILDING)
        return oldState == ST_VIEWCITYBLOCK || oldState == ST_LOGIN ? 0 : 2;
    return nextState == ST_BATTLE ? 2 : 0.1f;
}
} // namespace

void LoadingState::Enter(const GameStateParamPtr &param)
{
    qInfo("Loading State Begin...");
    Game::GUIFrameMgr()->Active(GUIFrameID::LoadingFrame);
    Game::LogicSceneMgr()->SetOpMgr(nullptr);
    lsParam = std::dynamic_pointer_cast<LoadingStateParam>(param);
    if (!lsParam)
        throw std::invalid_argument("the loading state was not told what to load");
    loadingLaunched = false;
    timer = 0;
    totalTime = delayBefore(lsParam->nextState, Mgr()->OldActiveState());
}

void LoadingState::Update()
{
    if (timer > totalTime && !std::exchange(loadingLaunched, true))
        LaunchLevel();
    timer += float(TimeSource::delta());
}

void LoadingState::LaunchLevel()
{
    qInfo("LaunchLevel %s", qPrintable(lsParam->sceneName));
    App::LevelMgr()->LoadLevel(lsParam->sceneName, [this](const QString &) { Mgr()->PopWaitingState(); });
}

void LoadingState::Exit()
{
    if (lsParam->AutoCloseUI)
        Game::GUIFrameMgr()->DeActive(GUIFrameID::LoadingFrame);
}
