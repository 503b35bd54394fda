#include "OpenSlot.h"
#include "DataSysUser.h"
#include "saves/SaveLoadMgr.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

namespace
{
int batches = 0;
bool dayRuns = false;
bool userWaits = false;
bool worldWaits = false;

void writeWaiting()
{
    if (worldWaits)
        OpenSlot::SaveWorld();
    if (userWaits)
        OpenSlot::SaveUser();
}

template <class Save> void save(bool &waits, Save write)
{
    const auto *game = App::Game();
    waits = game && (batches > 0 || dayRuns);
    if (game && !waits)
        write(game->currentSaveSlotId);
}
} // namespace

void OpenSlot::SaveUser()
{
    save(userWaits, [](int slot) { SaveLoadMgr::SaveUserData(slot); });
}

void OpenSlot::SaveWorld()
{
    save(worldWaits, [](int slot) { SaveLoadMgr::SaveWorld(slot); });
}

OpenSlot::Batch::Batch()
{
    ++batches;
}

OpenSlot::Batch::~Batch()
{
    if (--batches == 0)
        writeWaiting();
}

void OpenSlot::BeginDay()
{
    dayRuns = true;
}

void OpenSlot::EndDay()
{
    if (std::exchange(dayRuns, false))
        writeWaiting();
}

void OpenSlot::LeaveDay()
{
    dayRuns = userWaits = worldWaits = false;
}

void OpenSlot::SaveAll()
{
    SaveWorld();
    SaveUser();
}

bool OpenSlot::IsAtHome()
{
    const auto *states = Game::GameStateMgr();
    return states && states->IsBuildState();
}

std::function<void()> OpenSlot::Later(void (DataSysUser::*operation)())
{
    return [operation] {
        if (DataSysUser *user = Game::User())
            (user->*operation)();
    };
}
