#pragma once
#include "DataSys.h"
#include <QString>

// The place of an account's settings on this device. Nothing is kept there yet.
class DataSysUserSetting : public DataSys
{
public:
    DataSysUserSetting()
        : DataSys(DS_USER_SETTING)
    {
    }
    static QString GetLocalAccountSettingPath(); // made when it is missing
};
