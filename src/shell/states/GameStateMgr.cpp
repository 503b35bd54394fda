#include "GameStateMgr.h"

void GameStateMgr::Register(std::unique_ptr<GameState> state)
{
    if (!state)
        return;
    const int id = state->ID();
    if (stDic.contains(id)) {
        qWarning("St Duplicate:%d", id);
        return;
    }
    state->mgr = this;
    stDic.emplace(id, std::move(state));
}

GameState *GameStateMgr::GetState(int id) const
{
    const auto found = stDic.find(id);
    return found == stDic.end() ? nullptr : found->second.get();
}

void GameStateMgr::SwitchTo(int next, const GameStateParamPtr &param)
{
    GameState *state = GetState(next);
    if (!state) {
        qWarning("invalid next st: %d", next);
        return;
    }
    const GameStateParamPtr kept = param; // `param` may refer to a field that Exit() clears
    if (activeState) {
        oldActiveStateID = activeState->ID();
        if (oldActiveStateID != ST_LOADING)
            oldNoneLoadingStateID = oldActiveStateID;
        activeState->Exit();
    }
    activeState = state;
    state->Enter(kept);
}

void GameStateMgr::SwitchThroughLoading(int target, const QString &scene, const GameStateParamPtr &param)
{
    PushWaitingState(target, param);
    SwitchTo(ST_LOADING, std::make_shared<LoadingStateParam>(scene, target, true));
}

void GameStateMgr::PushWaitingState(int id, const GameStateParamPtr &param)
{
    if (GetState(id))
        waiting.push_back({id, param});
    else
        qWarning("invalid st id: %d", id);
}

void GameStateMgr::PopWaitingState()
{
    if (waiting.empty())
        return;
    const Waiting next = waiting.back();
    waiting.pop_back();
    SwitchTo(next.id, next.param);
}

void GameStateMgr::RemoveWaitingState(int id)
{
    std::erase_if(waiting, [id](const Waiting &entry) { return entry.id == id; });
}

void GameStateMgr::ShutDown()
{
    if (GameState *last = std::exchange(activeState, nullptr))
        last->Exit();
    waiting.clear();
    for (const auto &[id, state] : stDic)
        state->Release();
    stDic.clear();
}
