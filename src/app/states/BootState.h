#pragma once
#include "shell/states/GameState.h"

// Reads the texts and the design tables and builds the first screens, inside the start of the program.
class BootState : public GameState
{
public:
    BootState()
        : GameState(ST_BOOT)
    {
    }
    void Enter(const GameStateParamPtr &param) override;

private:
    void GamePrepare();
};
