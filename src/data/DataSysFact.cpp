#include "DataSysFact.h"
#include "DataSysMgr.h"
#include "DataSysShop.h"
#include "DataSysUser.h"
#include "DataSysUserSetting.h"
#include "engine/files/Files.h"
#include "saves/DataSysPlayBackData.h"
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
}

QString DataSysUserSetting::GetLocalAccountSettingPath()
{
    const QString path = QDir::cleanPath(Files::root() + "/record/Setting");
    QDir().mkpath(path);
    return path;
}
