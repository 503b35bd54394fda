// Business days that were planned for a shop: one file each, named by its game date.
#include "SaveLoadMgr.h"
#include "SlotFiles.h"
#include "data/company/Shops.h"
#include "data/records/PBViewUser.h"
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

QStringList SaveLoadMgr::GetPastDays(int slot, const PBViewShop &shop)
{
    constexpr qsizetype most = 14;
    const QStringList files = Files::list(SlotFiles::days(slot, shop.id), {"*.sav"});
    QStringList days;
    for (const ShopInstanceStatus &day : shop.instanceHistory) // a day that was planned anew stands there twice
        if (!days.contains(day.instanceName) && files.contains(day.instanceName + ".sav"))
            days << day.instanceName;
    days.removeOne(Game::World()->GetDateTimeString());
    return days.mid(std::max(qsizetype(0), days.size() - most));
}

void SaveLoadMgr::ClearLastShopInstance(int slot, int shopID)
{
    const PBViewShop *shop = Game::User<UserShops>()->GetShop(shopID);
    const QString today = Game::World()->GetDateTimeString();
    const QStringList kept = (shop ? GetPastDays(slot, *shop) : QStringList()) << today;
    const QString folder = SlotFiles::days(slot, shopID);
    for (const QString &file : Files::list(folder)) {
        const QString day = file.section('.', 0, -2);
        if (file.endsWith(".bak") ? day != today : !kept.contains(day))
            Files::remove(folder + file);
    }
}

std::shared_ptr<InstanceConfig> SaveLoadMgr::LoadShopInstance(int slot, int shopID, const QString &date)
{
    std::shared_ptr<InstanceConfig> day =
        SlotFiles::read<InstanceConfig>(SlotFiles::days(slot, shopID) + date + ".sav");
    if (day) {
        if (PBViewShop *shop = Game::User<UserShops>()->GetShop(day->viewShopID))
            day->Initialize(*shop);
        Logger::Log("loaded");
    }
    return day;
}
