#include "GUIMsgMgr.h"
#include "engine/device/TimeSource.h"
#include "shell/SysUtil.h"

QuickParamMsg::QuickParamMsg(const QString &msgName)
    : name(msgName)
    , ID(SysUtil::StringToHash(msgName))
{
}

void GUIMsgMgr::RegisterHandler(const QString &name, const void *owner, GUIMsgHandler handler)
{
    handlerDic[SysUtil::StringToHash(name)].push_back({owner, std::move(handler)});
}

void GUIMsgMgr::UnRegisterHandlers(const void *owner)
{
    for (auto &[id, entries] : handlerDic)
        std::erase_if(entries, [owner](const Entry &entry) { return entry.owner == owner; });
    std::erase_if(handlerDic, [](const auto &row) { return row.second.empty(); });
}

void GUIMsgMgr::SendMsg(GUIMsg msg)
{
    if (!isLocked() || !msg.NeedLockSend)
        msgs.push_back(std::move(msg));
}

// True for a moment after a message; further messages don't make it last longer.
bool GUIMsgMgr::isLocked()
{
    constexpr double interval = 0.2;
    const double now = TimeSource::real();
    if (lockedSince >= 0 && now - lockedSince <= interval)
        return true;
    lockedSince = now;
    return false;
}

void GUIMsgMgr::Update()
{
    while (!msgs.empty()) {
        const GUIMsg msg = std::move(msgs.front());
        msgs.pop_front();
        dispatch(msg);
    }
}

void GUIMsgMgr::dispatch(const GUIMsg &msg)
{
    const auto found = handlerDic.find(msg.ID);
    if (found == handlerDic.end()) {
        qWarning("unknown msg: %d %s", msg.ID, qPrintable(msg.name));
        return;
    }
    const std::vector<Entry> receivers = found->second; // a handler may register others
    for (const Entry &receiver : receivers)
        receiver.handler(msg);
}

void GUIMsgMgr::Shutdown()
{
    msgs.clear();
    handlerDic.clear();
}
