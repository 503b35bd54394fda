#include "OpenSlot.h"
#include "DataSysUser.h"
#include "saves/SaveLoadMgr.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

namespace
{
int batches = 0;
bool userWaits = false;
bool worldWaits = false;

template <class Save> void save(bool &waits, Save write)
{
    const auto *game = App::Game();
    waits = game && batches > 0;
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
    if (--batches > 0)
        return;
    if (worldWaits)
        SaveWorld();
    if (userWaits)
        SaveUser();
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
