#include "DayPause.h"
#include "day/BattleState.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

namespace
{
BattleState *runningDay()
{
    const GameStateMgr *states = Game::GameStateMgr();
    return states && states->IsBattleState() ? BattleState::Instance : nullptr;
}
} // namespace

bool DayPause::isDay()
{
    return runningDay();
}

void DayPause::set(bool paused)
{
    if (BattleState *day = runningDay())
        day->PauseGame(paused);
}

void DayPause::tryPause()
{
    if (BattleState *day = runningDay())
        day->TryPauseGame();
}

void DayPause::tryResume()
{
    if (BattleState *day = runningDay())
        day->TryResumeGame();
}
