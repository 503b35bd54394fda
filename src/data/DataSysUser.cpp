#include "DataSysUser.h"

DataSysUser::DataSysUser(int id)
    : DataSys(id)
    , viewUser(PBViewUser::Create())
{
}

DataSysUser::~DataSysUser() = default;
