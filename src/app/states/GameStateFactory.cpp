#include "GameStateFactory.h"
#include "BootState.h"
#include "DownloadState.h"
#include "LoadingState.h"
#include "SwitchingState.h"
#include "day/BattleState.h"
#include "screens/home/BuildState.h"
#include "screens/login/LoginState.h"
#include "shell/states/GameStateMgr.h"

void GameStateFactory::Build(GameStateMgr &mgr)
{
    mgr.Register(std::make_unique<BootState>());
    mgr.Register(std::make_unique<LoadingState>());
    mgr.Register(std::make_unique<DownloadState>());
    mgr.Register(std::make_unique<SwitchingState>());
    mgr.Register(std::make_unique<LoginState>());
    mgr.Register(std::make_unique<BuildState>());
    mgr.Register(std::make_unique<BattleState>());
}
