// Business days that were planned for a shop: one file each, named by its game date.
#include "SaveLoadMgr.h"
#include "SlotFiles.h"
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "design/configs/InstanceConfig.h"
#include "shell/Game.h"
#include "shell/Logger.h"

void SaveLoadMgr::SaveShopInstance(int slot, const InstanceConfig &instance)
{
    const QString path = SlotFiles::days(slot, instance.viewShopID) + instance.name + ".sav";
    if (!Files::replace(path, RecordArchive::write(instance)))
        SlotFiles::tellNotWritten(path);
    else
        Logger::Log("日常关卡 已保存 " + path);
}

void SaveLoadMgr::BackupShopInstance(int slot, int shopID)
{
    const QString path = SlotFiles::days(slot, shopID) + Game::World()->GetDateTimeString();
    Files::copy(path + ".sav", path + ".bak");
}

void SaveLoadMgr::RecoverShopInstance(int slot, int shopID)
{
    const QString path = SlotFiles::days(slot, shopID) + Game::World()->GetDateTimeString();
    Files::copy(path + ".bak", path + ".sav");
}

void SaveLoadMgr::ClearLastShopInstance(int slot, int shopID)
{
    const QString path = SlotFiles::days(slot, shopID) + Game::World()->GetLastDateTimeString();
    Files::remove(path + ".bak");
    Files::remove(path + ".sav");
}

std::shared_ptr<InstanceConfig> SaveLoadMgr::LoadShopInstance(int slot, int shopID, const QString &date)
{
    std::shared_ptr<InstanceConfig> day =
        SlotFiles::read<InstanceConfig>(SlotFiles::days(slot, shopID) + date + ".sav");
    if (day) {
        if (PBViewShop *shop = Game::User()->GetShop(day->viewShopID))
            day->Initialize(*shop);
        Logger::Log("loaded");
    }
    return day;
}
