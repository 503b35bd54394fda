#include "TencentAuthMgr.h"
#include "ThirdPartyLoginMgr.h"
#include "data/Notices.h"
#include "engine/files/Settings.h"

void TencentAuthMgr::Init()
{
    _ajc = currentActivity ? &*currentActivity : nullptr;
}

bool TencentAuthMgr::isThere()
{
    if (!_ajc)
        Notices::say("qq auth class not found");
    return _ajc;
}

void TencentAuthMgr::QQAuth()
{
    if (isThere())
        _ajc->LoginAndSend();
    else
        ThirdPartyLoginMgr::OnWait(false);
}

bool TencentAuthMgr::TryJoinGroup()
{
    return isThere() && _ajc->TryJoinQQGroup(Settings::text("qqGroupKey")); // only a release sets this key
}

void TencentAuthMgr::QQLoginStatus(const QString &openId)
{
    if (openId.size() > 1)
        ThirdPartyLoginMgr::GetInstance()->OnQQLoginFinished(ThirdPartyLoginMgr::success, openId);
}

void TencentAuthMgr::FromAndroid(const QString &content)
{
    Notices::say(content);
}
