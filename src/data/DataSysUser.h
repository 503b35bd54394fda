#pragma once
#include "DataSys.h"
#include "engine/DateTime.h"
#include "engine/Event.h"
#include "records/PBViewUser.h"

struct AchievementConfig;
struct BagItemConfig;
struct DailyTaskConfig;
struct DishConfig;
struct MailData;
struct MainTaskConfig;
struct Reward;

// The open slot's player and company, and every operation that changes them. Each subject has a file of its own:
// the player's in user/, the company's in company/.
class DataSysUser : public DataSys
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
    struct CafeIncomeRankData {
        int firstIncome = 0;
        QString firstPlayerName;
    };

    explicit DataSysUser(int id = DS_USER);
    ~DataSysUser() override;

    std::shared_ptr<PBViewUser> viewUser; // never null
    QString charId;
    DateTime serverDt; // date of reference of sign-in and offline benefits
    bool bShouldMigrate = false;
    int notEnoughCoin_mana = 0; // the exchange that CheckEnoughMoney last offered
    int notEnoughCoin_coin = 0;
    QString steminaRecoverString;
    int tempParam = 0; // temporary labourer whose contract is being decided
    std::vector<std::shared_ptr<MailData>> allMails;
    std::vector<SaveSlotInfo> saveSlots;
    std::map<int, CafeIncomeRankData> cafeFirstIncomeRankData; // by shop type

    // --- Wallet.cpp. Buy with Purchase::Pay and give with Rewards::Give: they do these in the right order.
    // A callback of dataChanged runs once, with the next confirmed change: offline within the Try.
    Event<> dataChanged;
    void DoAndClearAllDataChangeEvent();
    void ClearAllDataChangeEvent();
    bool CheckEnoughMoney(int cost); // may offer diamonds for coins; the action is then repeated by the player
    bool CheckEnoughMana(int cost);
    void OnConfirmMana2CoinForBuyItem();
    void TryAddMoney(int delta, int wayId);
    void TryUseMoney(int delta, bool bCheckDebt);
    void TryAddMana(int delta, int wayId);
    void TryUseMana(int delta);
    void TryUseMoneyAndDiamond(int deltaMoney, int deltaDiamond);
    void TryMana2Money(int diamond, int money, int debt);
    void OnChangeMoneyDone(int totalMoney);
    void OnChangeManaDone(int totalMana);
    void OnChangeMoneyAndDiamondDone(int totalMoney, int totalDiamond);
    void OnExchangeMoneyDone(int totalDiamond, int totalMoney, int totalDebt);
    void MakeMoney(int delta); // these four: without confirmation and callbacks
    void CostMoney(int cost);
    void MakeMana(int delta);
    void CostMana(int cost);
    void SetMoneyDelta(int delta);
    void SetManaDelta(int delta);
    void RefreshResBar();
    bool ShouldMigrate() const { return bShouldMigrate; }
    void SetShouldMigrate(bool should) { bShouldMigrate = should; }
    void DeleteSingleMail(const MailData *selectedMail);
    int GetUnreadMailCount() const;

    // --- Stamina.cpp
    int GetMaxStemina() const;
    bool IsSteminaFull() const;
    bool IsAnyStemina() const;
    bool CostStemina(int cost);
    void IncreaseStemina(int delta, bool bLimitMax);
    int CalcSteminasShouldRecover(int &totalSec) const;
    void RecoveryStemina();
    const QString &SteminaRecoverString() const { return steminaRecoverString; }
    bool CheckChallengeTicket(int cost);
    bool CheckTigerMachineTicket(int cost);
    void CostChallengeTicket(int cost);
    void CostTigerMachineTicket(int cost);
    bool HasTigerMachineTicket() const;

    // --- Days.cpp: real days, sign-in, adverts
    void UpdataPerSec(int delta);
    void UpdateLastGamingDate();
    void UpdateServerDateTime(DateTime dt);
    void CalcSignIn();
    int GetAvailableSignInReward() const;
    bool IsAnySignInOrNBReward2Get() const;
    QString GetNewRewardAdTimeLeft(const QString &adName) const;
    bool CanPlayRewardAd(const QString &adName) const;
    void CountRewardAd(const QString &adName); // one less for today, and a while until the next
    int GetHirePeopleAdvPlayedTimes(int peopleId) const; // -1: the person has no entry
    void IncreaseHirePeopleAdvPlayedTimes(int peopleId);
    void AddHirePeopleAdvPlayedTimes(int peopleId);
    bool NoMoreAdv2HireToday() const { return false; }
    void IncreaseAdvShopItemAdvTimes(int itemId);
    int GetAdvShopItemAdvTimes(int itemId) const;
    void ResetAdvShopItemAdvTimes(int itemId);

    // --- Offline.cpp: what the time away has brought
    void CalcOfflinePlayerBenefits();
    int GetMaxOfflineProficency() const;
    int GetOfflineProficencyPerHour() const { return 5; }
    int GetMaxOfflineFoodExp() const;
    int GetOfflineFoodExpPerHour() const { return 5; }
    int GetMaxOfflineWage() const { return 200; }
    int GetOfflineWagePerHour() const { return 40; }

    // --- Tasks.cpp: daily tasks, main tasks, the chef contest
    void ResetDailyTaskStatus();
    void UpdateDailyTaskStatus(int taskType, int data);
    int GetDailyTaskStatus(const DailyTaskConfig &taskCfg) const;
    bool IsDailyTaskReady2GetReward(const DailyTaskConfig &cfg) const;
    bool IsDailyTaskRewardGot(const DailyTaskConfig &info) const;
    void GotDailyTaskReward(const DailyTaskConfig &info);
    int GetDailyTaskNumberReady2GetReward() const;
    std::vector<const MainTaskConfig *> GetCurrentMainTasks() const;
    bool IsMainTaskDone(const MainTaskConfig &cfg) const;
    bool IsMainTaskRewardGot(int id) const;
    void GotMainTaskReward(const MainTaskConfig &info);
    bool IsChefContestWon(int peopleId) const;
    void SetChefContestProgress(int peopleId, const std::vector<Reward> &rewards); // bag items of a first win

    // --- Achievements.cpp
    int GetAchievementStatus(int category, int param) const;
    int GetAchievementStatus(const AchievementConfig &info) const;
    bool IsAchievementDone(int category, int param, int count) const;
    bool IsAchievementRewardGot(const AchievementConfig &info) const;
    void GotAchievementReward(const AchievementConfig &info);
    int GetAchievementNumberReady2GetReward() const;
    int GetAchievementNumberReady2GetRewardByTab(int tab) const;
    void Check2ShowNewAchievementNotification(int ahType, int delta, int param = 0);

    // --- Unlocks.cpp
    int GetCafeLevel4FunctionalityOpen() const; // the levels of all shops together
    void CheckGameFunctionalities();
    void UnlockAllFunctionalities();

    // --- Employees.cpp
    bool IsPlayerEmployee(int id) const;
    PBViewEmployee *GetEmployee(int characterId) const;
    int GetEmployeeCount() const;
    int GetEmployeeCountWithoutTemp() const;
    bool HasAnyTempLabor() const;
    bool IsAnyEmployeeInBadMood() const;
    bool CanGetMoreEmployee() const;
    int CalcSalaryWhenEmploy(int) const { return 300; } // the town has nobody with a career of their own
    bool IsPlayerFriendOrLover(int) const { return false; }
    bool EmploySomeone(int id, int salary);
    bool EmployTemp(int id, int wage, int shopId);
    bool FireSomeOne(int id);
    void SuspendEmployee(PBViewEmployee &ve);
    void RecoverEmployee(PBViewEmployee &ve);
    bool AssignEmployee2Shop(int characterId, int shopId, int idx, bool bForce);
    void DismissEmployeeFromShop(int characterId, int shopId, int idx, bool bShouldSave);
    void RemoveEmployeeFromShop(int shopId, int characterId);

    // --- Contracts.cpp: the end of a temporary labourer's days
    void EmployeeResign(int characterId);
    void ShowTurnTemp2EmployeeCost();
    void OnConfirmTurnTemp2Employee();
    void OnUseManaDone4TurnTemp2Employee();
    void OnEmployeeResign();
    bool TurnTempLabor2Employee(int characterId, int salary);

    // --- Recruiting.cpp: the timed search for applicants
    int GetSearchNewEmployeeCost() const;
    void StartSearchNewEmployee(int duration);
    bool CheckSearchNewEmployeeCompleted() const;
    void EndSearchNewEmployee();
    bool CheckSearchNewEmployeeResultExpired() const;
    void SearchNewEmployeeResultExpire();
    void GiveupSearchEmployeeResult() { SearchNewEmployeeResultExpire(); }
    bool IsLastSearchCoolDown() const;
    void CoolDownLastSearchAtOnce();
    QString GetSearchNewEmployeeTimeLeft() const;
    QString GetSearchNewEmployeeResultTimeLeft() const;
    QString GetRealSearchNewEmployeeResultTimeLeft() const;

    // --- Dishes.cpp: what the player can cook
    bool IsDishLearned(int type) const;
    bool IsDishCategoryLearned(int category) const;
    std::vector<int> GetNewlyLearnedDishes(int category) const; // below 0: of all categories
    void MarkNewlyLearnedDishes(int category);
    bool IsSkillLearned(int) const { return false; }
    void OnSkillLearned(int id);
    void OnDishLearned(int id, bool bShowNotification);
    void OnDishLearned(const std::vector<int> &ids, bool bShowNotification);
    void IncreaseDishProficency(int dishId, int delta, bool bRefreshPrice);
    int GetTotalCookScore() const;
    int GetCategoryCookScore(int category) const;
    int GetDishCookScore(int dishId, int proficency) const;
    void SendCookScore();
    bool CanStudyDishBook(int dishBookId) const;
    QString GetDishBookRequirementDishNames(const BagItemConfig &bookCfg) const;

    // --- CookTraining.cpp
    void StartNewCookTrain(int dishId, int duration);
    bool CheckCookTrainCompleted() const;
    void EndCookTrain();
    QString GetCookTrainTimeLeft() const;

    // --- Bag.cpp
    void AddBagItem(int type, int count);
    bool GiveFirst(int itemId); // one to try; only ever once
    void AddBagItem(const GoodsItem &item);
    void RemoveItemInBag(int itemId, int count);
    bool HasBagItem(int itemId) const;
    bool IsAnyNewlyGotBagItem4Category(int category) const;
    void MarkNewlyGotBagItem4CategoryRead(int category);
    void OnGetNewItem(int id, int count);

    // --- Foods.cpp: regional foods, food experience, and the three timed activities around them.
    // What starts or finishes one saves the player's record afterwards.
    void AddFoodExp(int delta);
    bool CheckEnoughFoodExp(int cost);
    void UseFoodExp(int delta);
    void RecordNewFoodGot(int id);
    void RecordNewFoodEaten(int id);
    int GetNumberOfFoodTypeEaten() const;
    bool IsAnyNewlyFoundFoodRegion(int region) const;
    void MarkNewlyFoundFoodCategoryRead(int region);
    bool IsFoodGot(int id) const;
    bool IsFoodResearched(int id) const;
    bool Try2StartNewFoodResearch(int foodId);
    bool IsResearchingFood() const;
    float GetResearchFoodProgress(QString &str) const;
    bool IsCurrentFoodResearchFinished() const;
    void FinishCurrentFoodResearch();
    bool Try2StartNewFoodProduction(int foodId);
    bool IsProducingFood() const;
    float GetProducingFoodProgress(QString &str) const;
    bool IsCurrentFoodProductionFinished() const;
    void FinishCurrentFoodProduction();
    bool Try2StartNewTravel();
    void StartTravel(); // paid
    bool IsTraveling() const;
    int GetTravelCost() const;
    int GetTravelDestFood() const;
    bool IsCurrentTravelFinished() const;
    void FinishCurrentTravel();

    // ===== The company: shops, menu, equipment and storage, months, the daily update (company/) =====

    // --- Shops.cpp
    std::shared_ptr<PBViewShop> CreateNewShop(int shopType, bool selfOwned, const QString &name);
    int GetNewShopRent() const;
    void CloseShop(PBViewShop &shop);
    void SetShopRunByPlayer(int shopId);
    int GetShopRunByPlayer() const; // its type; 0: none
    PBViewShop *GetViewShopRunByPlayer() const;
    PBViewShop *GetShop(int id) const;
    PBViewShop *GetShopByBlock(int blockId) const;
    PBViewShop *GetShopByType(int type) const;
    PBViewShop *GetCafe(int type) const { return GetShopByType(type); }
    bool HasCertainCafe(int type) const { return GetShopByType(type); }
    int GetPlayerCafeLevelForGuide() const; // the levels of all shops together
    void ChangeReputation(PBViewShop &shop, int delta);
    int GetExtraReputationFromCharm() const;
    int GetInstanceTimeFromStrength() const; // seconds
    float GetInstanceTimeRatio() const;
    int GetInstanceDifficultyModifier(const PBViewShop &) const { return 0; }

    // --- Rooms.cpp: the rooms of the player's home, 0 to 4, decorated one after the other
    int GetNextDecoRoom() const; // -1: all are done
    bool IsRoomUnlocked(int room) const;
    int GetRoomDecoProgress(int room) const;

    // --- Menu.cpp
    bool RefreshShopMenu(PBViewShop *shop); // true when a new dish came onto the menu
    int GetDishBasePrice(const DishConfig &dish) const;
    int GetDishPrice(int dishId, const PBViewShop &shop) const; // 0: not on the menu
    int GetDishIngredientCost(const DishConfig &dish) const;
    int GetDishLevelModifierByEmployee(int dishId) const;
    void ClearForceOffMenuData(PBViewShop &shop);

    // --- Recipes.cpp: what dishes need, and which of them the player has learned
    bool IsIngredientAndEquipmentReadyForDish(const DishConfig &dish, const PBViewShop &shop) const;
    std::vector<int> GetIngredientUsedForDish(const DishConfig &dish) const;
    std::vector<int> GetEquipmentUsedForDish(const DishConfig &dish) const;
    std::vector<int> GetAllIngredientsNeeded4LearnedDishes() const;
    std::vector<int> GetDishPlayerLearnedForShop(int shopType) const;
    int GetRandomDishPlayerLearnedForShop(int shopType) const; // these three: 0 when there is none
    int GetRandomDishPlayerLearned() const;
    int GetRandomDishNotOnMenu(const PBViewShop &shop) const;
    int GetNumberOfLearnedDishCategory(int category) const;
    int GetLevelOfLearnedDish(int dishId) const;
    int GetMaxLevelOfLearnedDish() const;

    // --- Storage.cpp: appliances, purchases and stock
    bool BuyNewEquipment(int equipId, PBViewShop &shop);
    bool CanUpgradeEquipment(int equipId, int nextLv, const PBViewShop &shop) const;
    bool UpgradeEquipment(int equipId, int nextLv, PBViewShop &shop);
    void BuyItems(PBViewShop &shop, const std::vector<GoodsItem> &items, bool bIngredient, bool removeInMarket);
    void DiscardStorageItem(PBViewShop &shop, int ingredient2Discard);
    bool IsOneStorageLeft(const PBViewShop &shop) const;
    bool ArranageStorage(PBViewShop &shop);
    int GetNumberOfIngredientBought(int ingredientId) const;
    bool IsIngredientApplied(int ingredientId) const;
    int GetLevelOfEquipment(int equipmentId) const;
    int GetNumberOfItemUsed(int itemId) const;

    // --- Months.cpp: settlement and stars
    void OnMonthPassed();
    void UpdateCafeStarsPerMonth();
    void DecideCafeStar(PBViewShop &cafe, const PBViewShop *cafePlayedMost);
    PBViewShop *GetShopPlayerOperatedMostCurMonth() const;
    int GetCompanyTotalSalary() const;
    int StarNeeded2Up(const PBViewShop &shop) const;
    void UpdateShopPointsCurMonth(PBViewShop &shop, int points);
    int GetMaxCafeStar() const;
    int GetMaxCafeStarHistory() const;
    bool RefreshCafeFirstIncomeRank(int cafeType, int income, const QString &playerName);

    // --- Daily.cpp: the daily update, and the day of the shops that the player does not run
    void OnUpdateWorld(bool bNewMonth);
    void AddPhoneMsg(int fromId, int year, int month, int day, const QString &content);
    void CalcOfflineShopIncome();
    float GetShopCustomerFlow(int shopId, float randomCoef, bool bConsiderSkill) const; // customers per second
    float GetCustomerFlowRandomCoef(int shopId) const;
    int GetRandomCustomerBehaviorID() const; // of those that the player has unlocked; 0: none
};
