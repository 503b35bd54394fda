#include "DataSysUser.h"
#include "records/ServerRecords.h"
#include "shell/Game.h"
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

PBViewUser &Game::PlayerRecord()
{
    return *User()->viewUser;
}

template <class Subject> Subject *Game::User()
{
    return User();
}

template UserWallet *Game::User();
template UserStamina *Game::User();
template UserDays *Game::User();
template UserOffline *Game::User();
template UserTasks *Game::User();
template UserAchievements *Game::User();
template UserUnlocks *Game::User();
template UserEmployees *Game::User();
template UserContracts *Game::User();
template UserRecruiting *Game::User();
template UserDishes *Game::User();
template UserCookTraining *Game::User();
template UserBag *Game::User();
template UserFoods *Game::User();
template UserShops *Game::User();
template UserRooms *Game::User();
template UserMenu *Game::User();
template UserRecipes *Game::User();
template UserStorage *Game::User();
template UserMonths *Game::User();
template UserDaily *Game::User();
