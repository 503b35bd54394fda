#include "DataSysFact.h"
#include "DataSysMgr.h"
#include "DataSysShop.h"
#include "DataSysUser.h"
#include "DataSysUserSetting.h"
#include "PhoneNews.h"
#include "engine/files/Files.h"
#include "saves/DataSysPlayBackData.h"
#include "user/gifts/Promotion.h"
#include <QDir>

void DataSysFact::Build(DataSysMgr &registry)
{
    registry.Register(std::make_unique<DataSysUserSetting>());
    registry.Register(std::make_unique<DataSysUser>());
    registry.Register(std::make_unique<DataSysPlayBackData>(DS_PLAYBACKDATA));
    registry.Register(std::make_unique<DataSysShop>(DS_Shop));
}

void DataSysFact::Clear(DataSysMgr &registry)
{
    for (const int id : {DS_USER_SETTING, DS_USER, DS_PLAYBACKDATA, DS_Shop})
        registry.UnRegister(id);
    PhoneNews::newsList.clear(); // no record holds these: they would meet the next player
    Promotion::isDeclined = false;
}

QString DataSysUserSetting::GetLocalAccountSettingPath()
{
    const QString path = QDir::cleanPath(Files::root() + "/record/Setting");
    QDir().mkpath(path);
    return path;
}
