// Writing, reading and repairing the two records of a save slot.
#include "SaveLoadMgr.h"
#include "SlotFiles.h"
#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/world/SandboxWorld.h"
#include "design/ItemConfigs.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include "shell/StringResMgr.h"
#include <QFileInfo>
#include <algorithm>

using Sandbox::World;

namespace
{
template <class Record> int lastCorrupted(QString (*path)(int slot), int below)
{
    for (int slot = std::min(below - 1, SlotFiles::slotCount); slot > 0; --slot)
        if (QFileInfo::exists(path(slot)) && !SlotFiles::read<Record>(path(slot)))
            return slot;
    return 0;
}

QString &caption(int slot)
{
    return slot == 1 ? SaveLoadMgr::slotName1 : slot == 2 ? SaveLoadMgr::slotName2 : SaveLoadMgr::slotName3;
}
} // namespace

QString SaveLoadMgr::slotName1;
QString SaveLoadMgr::slotName2;
QString SaveLoadMgr::slotName3;

void SaveLoadMgr::SaveUserData(int slot)
{
    const DataSysUser *user = Game::User();
    if (!user || !user->viewUser) {
        Notices::inform("user data is null");
        return;
    }
    const QString path = SlotFiles::user(slot);
    if (SlotFiles::write(path, RecordArchive::write(*user->viewUser)))
        Logger::Log("玩家数据 已保存 " + path);
}

bool SaveLoadMgr::LoadUserData(int slot)
{
    const QString path = SlotFiles::user(slot);
    if (!QFileInfo::exists(path)) {
        Notices::inform("user data not exist");
        return false;
    }
    std::shared_ptr<PBViewUser> record = SlotFiles::readOrRecover<PBViewUser>(path);
    if (!record)
        return false;
    Game::User()->viewUser = std::move(record);
    OnUserDataLoaded(slot);
    return true;
}

void SaveLoadMgr::SaveWorld(int slot, bool)
{
    const QString path = SlotFiles::world(slot);
    if (const World *world = Game::World(); world && SlotFiles::write(path, RecordArchive::write(*world)))
        Logger::Log("世界数据 已保存 " + path);
}

std::unique_ptr<World> SaveLoadMgr::LoadWorld(int slot)
{
    const QString path = SlotFiles::world(slot);
    return QFileInfo::exists(path) ? SlotFiles::readOrRecover<World>(path) : nullptr;
}

QString SaveLoadMgr::GetSaveSlotName(int slot)
{
    const auto record = GetSaveSloViewUser(slot);
    return record ? record->myRole.name : QString();
}

std::shared_ptr<PBViewUser> SaveLoadMgr::GetSaveSloViewUser(int slot)
{
    return SlotFiles::read<PBViewUser>(SlotFiles::user(slot));
}

QString SaveLoadMgr::GetSaveSlotDate(int slot)
{
    const auto world = SlotFiles::read<World>(SlotFiles::world(slot));
    return world ? world->GetDateTimeString() : QString();
}

int SaveLoadMgr::CheckIfAnyUserSaveCorrupted(int below)
{
    return lastCorrupted<PBViewUser>(SlotFiles::user, below);
}

int SaveLoadMgr::CheckIfAnyWorldSaveCorrupted(int below)
{
    return lastCorrupted<World>(SlotFiles::world, below);
}

std::shared_ptr<PBViewUser> SaveLoadMgr::RecoverUserDataWithBak(int slot)
{
    return SlotFiles::recover<PBViewUser>(SlotFiles::user(slot));
}

std::unique_ptr<World> SaveLoadMgr::RecoverWorldDataWithBak(int slot)
{
    return SlotFiles::recover<World>(SlotFiles::world(slot));
}

void SaveLoadMgr::ClearSaveSlot(int slot)
{
    Files::remove(SlotFiles::folder(slot));
    caption(slot) = StringResMgr::GetMutiText("login_emptySave");
}
