#pragma once
#include "DataSys.h"
#include "company/Daily.h"
#include "company/Menu.h"
#include "company/Months.h"
#include "company/Recipes.h"
#include "company/Rooms.h"
#include "company/Shops.h"
#include "company/Storage.h"
#include "records/PBViewUser.h"
#include "user/Achievements.h"
#include "user/Bag.h"
#include "user/Contracts.h"
#include "user/CookTraining.h"
#include "user/Days.h"
#include "user/Dishes.h"
#include "user/Employees.h"
#include "user/Foods.h"
#include "user/Offline.h"
#include "user/Recruiting.h"
#include "user/Stamina.h"
#include "user/Tasks.h"
#include "user/Unlocks.h"
#include "user/Wallet.h"

struct MailData;

// The open slot's player and company, and every operation that changes them. Each subject is a base in a header of its
// own: the player's in user/, the company's in company/. Here is what the server knows.
class DataSysUser : public DataSys,
                    public UserWallet,
                    public UserStamina,
                    public UserDays,
                    public UserOffline,
                    public UserTasks,
                    public UserAchievements,
                    public UserUnlocks,
                    public UserEmployees,
                    public UserContracts,
                    public UserRecruiting,
                    public UserDishes,
                    public UserCookTraining,
                    public UserBag,
                    public UserFoods,
                    public UserShops,
                    public UserRooms,
                    public UserMenu,
                    public UserRecipes,
                    public UserStorage,
                    public UserMonths,
                    public UserDaily
{
public:
    struct SaveSlotInfo { // what the server tells of a slot
        int charIndex = 0;
        QString charName;
        int mana = 0;
        int coin = 0;
        QString charId;
        bool bHasBin = false;
        bool noAds = false;
    };

    explicit DataSysUser(int id = DS_USER);
    ~DataSysUser() override;

    QString charId;
    bool bShouldMigrate = false;
    std::vector<std::shared_ptr<MailData>> allMails;
    std::vector<SaveSlotInfo> saveSlots;

    bool ShouldMigrate() const { return bShouldMigrate; }
    void SetShouldMigrate(bool should) { bShouldMigrate = should; }
    void DeleteSingleMail(const MailData *selectedMail);
    int GetUnreadMailCount() const;
};
