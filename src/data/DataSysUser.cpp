#include "DataSysUser.h"
#include "records/ServerRecords.h"
#include <algorithm>

UserPart::UserPart(DataSysUser &user)
    : viewUser(PBViewUser::Create())
    , m_user(&user)
{
}

UserPart::~UserPart() = default;

DataSysUser::DataSysUser(int id)
    : UserPart(*this)
    , DataSys(id)
{
}

DataSysUser::~DataSysUser() = default;

void DataSysUser::DeleteSingleMail(const MailData *selectedMail)
{
    std::erase_if(allMails, [=](const auto &mail) { return mail.get() == selectedMail; });
}

int DataSysUser::GetUnreadMailCount() const
{
    return int(std::count_if(allMails.begin(), allMails.end(), [](const auto &mail) { return !mail->hasRead; }));
}
