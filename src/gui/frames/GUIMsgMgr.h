#pragma once
#include <QString>
#include <deque>
#include <functional>
#include <map>
#include <vector>

// A named message between screens. The name tells its receivers which slot carries the value.
struct QuickParamMsg {
    explicit QuickParamMsg(const QString &name);

    QString name;
    int ID = 0; // messages and handlers meet by this number

    int _int = 0;
    qint64 _long = 0;
    float _float = 0;
    QString _string;
    bool _bool = false;
    int _index = 0; // which one of several it was
    bool NeedLockSend = false; // dropped when another message was sent just before: for what must not come twice
};
using GUIMsg = QuickParamMsg;

// Queues messages and hands them out once per frame, in the order of sending; those that handlers send meanwhile
// go out in the same frame. All handlers of a name get it, in the order of registration.
class GUIMsgMgr
{
public:
    using GUIMsgHandler = std::function<void(const GUIMsg &)>;

    void RegisterHandler(const QString &name, const void *owner, GUIMsgHandler handler);
    void UnRegisterHandlers(const void *owner); // all of that owner
    void SendMsg(GUIMsg msg);
    void SendMsg(const QString &name) { SendMsg(GUIMsg(name)); }
    void Update();
    void Shutdown();

private:
    struct Entry {
        const void *owner;
        GUIMsgHandler handler;
    };
    void dispatch(const GUIMsg &msg);
    bool isLocked();

    std::map<int, std::vector<Entry>> handlerDic;
    std::deque<GUIMsg> msgs;
    double lockedSince = -1; // on the real clock
};
