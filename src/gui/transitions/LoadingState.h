#pragma once
#include "shell/states/GameState.h"

// Loads a scene behind the loading frame, then enters the state that waits.
class LoadingState : public GameState
{
public:
    LoadingState()
        : GameState(ST_LOADING)
    {
    }
    void Enter(const GameStateParamPtr &param) override;
    void Update() override;
    void Exit() override;
    const LoadingStateParam *Param() const { return lsParam.get(); } // what it loads, or loaded last

private:
    void LaunchLevel();

    std::shared_ptr<LoadingStateParam> lsParam;
    bool loadingLaunched = false;
    float timer = 0;
    float totalTime = 0.1f;
};
