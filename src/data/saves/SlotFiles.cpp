#include "SlotFiles.h"
#include "SaveLoadMgr.h"
#include "data/Notices.h"
#include "shell/StringResMgr.h"

QString SlotFiles::folder(int slot)
{
    return SaveLoadMgr::GetLocalDataPathStr(true, true) + "/World" + QString::number(slot) + "/";
}

QString SlotFiles::user(int slot)
{
    return folder(slot) + "myShops.sav";
}

QString SlotFiles::world(int slot)
{
    return folder(slot) + "world.sav";
}

QString SlotFiles::days(int slot, int shopId)
{
    return folder(slot) + "shopInstance/" + QString::number(shopId) + "/";
}

bool SlotFiles::write(const QString &path, const QByteArray &bytes)
{
    const bool isWritten = Files::replace(path, bytes, RecordArchive::isWhole);
    if (!isWritten)
        tellNotWritten(path);
    return isWritten;
}

void SlotFiles::tellNotWritten(const QString &path)
{
    Notices::say("Exception: " + path);
}

void SlotFiles::tellRecovered()
{
    Notices::say(StringResMgr::GetMutiText("sys_hint_saveRecovered"));
}

void SlotFiles::tellCorrupt()
{
    Notices::inform(StringResMgr::GetMutiText("sys_hint_saveCorrupt"));
}
