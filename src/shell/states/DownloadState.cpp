#include "DownloadState.h"
#include "engine/TimeSource.h"
#include "gui/GUIFrameFact.h"
#include "shell/Game.h"
#include "shell/GameStateMgr.h"
#include "shell/LogicSceneMgr.h"
#include "shell/OperationMgr.h"

void DownloadState::Enter(const GameStateParamPtr &)
{
    Game::LogicSceneMgr()->SetOpMgr(nullptr);
}

void DownloadState::Update()
{
    timer += float(TimeSource::delta());
    if (timer > maxTime)
        BundleLoadOver();
}

void DownloadState::BundleLoadOver()
{
    if (Mgr()->ActiveState() != this)
        return;
    timer = 0;
    GUIFrameFact::BuildBuildingUI();
    Mgr()->SwitchThroughLoading(ST_LOGIN, "loading");
}
