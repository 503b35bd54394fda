#include "UserLogMgr.h"
#include "WebRequestMgr.h"
#include "design/GameConfig.h"
#include "shell/SysUtil.h"
#include <QUrl>

UserLogMgr &UserLogMgr::Instance()
{
    static UserLogMgr instance;
    return instance;
}

void UserLogMgr::CreateLog(int, int, int, int, int) { }

void UserLogMgr::Upload() const
{
    const QUrl address = QUrl(GameConfig::officalServerURL).resolved(QUrl("../uploadPlayerLog"));
    WebRequestMgr::Post(address.toString(), {{"data", '[' + SysUtil::IntListToString(logData) + ']'}},
                        [](const WebRequestMgr::Reply &reply) {
                            reply.HasFailed() ? qWarning("the log did not arrive: %lld", reply.status)
                                              : qInfo("Form upload complete!");
                        });
}

StaticsUtil &StaticsUtil::GetInstance()
{
    static StaticsUtil instance;
    return instance;
}

void StaticsUtil::SetUserLevel(int) { }
