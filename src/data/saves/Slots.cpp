// Writing, reading and repairing a save slot.
#include "SaveLoadMgr.h"
#include "SlotFiles.h"
#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "design/configs/ItemConfigs.h"
#include "engine/files/Files.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include <algorithm>

using Sandbox::World;

namespace
{
QString &caption(int slot)
{
    return slot == 1 ? SaveLoadMgr::slotName1 : slot == 2 ? SaveLoadMgr::slotName2 : SaveLoadMgr::slotName3;
}
} // namespace

QString SaveLoadMgr::slotName1;
QString SaveLoadMgr::slotName2;
QString SaveLoadMgr::slotName3;

bool SaveLoadMgr::SaveUserData(int slot)
{
    const DataSysUser *user = Game::User();
    if (!user || !user->viewUser || !Game::World()) {
        Notices::inform("user data is null");
        return false;
    }
    const bool isSaved = SlotFiles::write(slot, *user->viewUser, *Game::World());
    if (isSaved)
        Logger::Log("玩家数据 已保存 " + SlotFiles::user(slot));
    return isSaved;
}

bool SaveLoadMgr::LoadUserData(int slot)
{
    if (!SlotFiles::exists(slot)) {
        Notices::inform("user data not exist");
        return false;
    }
    std::shared_ptr<PBViewUser> record = SlotFiles::open(slot).user;
    if (!record)
        return false;
    Game::User()->viewUser = std::move(record);
    OnUserDataLoaded(slot);
    return true;
}

std::unique_ptr<World> SaveLoadMgr::LoadWorld(int slot)
{
    return SlotFiles::exists(slot) ? SlotFiles::open(slot).world : nullptr;
}

QString SaveLoadMgr::GetSaveSlotName(int slot)
{
    const auto record = GetSaveSloViewUser(slot);
    return record ? record->myRole.name : QString();
}

std::shared_ptr<PBViewUser> SaveLoadMgr::GetSaveSloViewUser(int slot)
{
    return SlotFiles::read(slot).user;
}

QString SaveLoadMgr::GetSaveSlotDate(int slot)
{
    const auto world = SlotFiles::read(slot).world;
    return world ? world->GetDateTimeString() : QString();
}

int SaveLoadMgr::CheckIfAnySaveCorrupted(int below)
{
    for (int slot = std::min(below - 1, SlotFiles::slotCount); slot > 0; --slot)
        if (SlotFiles::exists(slot) && !SlotFiles::isWhole(slot))
            return slot;
    return 0;
}

bool SaveLoadMgr::RecoverDataWithBak(int slot)
{
    return SlotFiles::repair(slot);
}

void SaveLoadMgr::ClearSaveSlot(int slot)
{
    Files::remove(SlotFiles::folder(slot));
    caption(slot) = Texts::Get("login_emptySave");
}
