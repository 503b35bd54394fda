#pragma once
#include "data/records/PBShopParts.h"
#include "gui/GoalText.h"
#include <vector>

class BattleMgr;
struct PBViewShop;

// What a finished business day changes: records, star points, diamonds, coins and the calendar. Each change is made
// once, however often the screen asks.
class DayRewards
{
public:
    struct JudgedGoal {
        QString text;
        bool isMet = false;
        bool isNew = false; // reached for the first time
    };

    DayRewards() = default; // of no day
    explicit DayRewards(const BattleMgr &day);

    PBViewShop *Shop() const { return shop; }
    bool IsToday() const; // not a past day again
    bool IsChallenge() const;

    bool CountIncome() const; // true: the shop's best day
    int CountReputation() const; // returns what the shop's effects add
    std::vector<JudgedGoal> JudgeGoals();
    std::vector<JudgedGoal> JudgeLimits() const; // what must not happen
    bool IsGoalMissed() const; // counts misses in a row

    void GrantGoal(); // a missed one, for an advert or diamonds
    void CountBoughtGoal() const;
    void DoubleIncome() const;
    void PassDay();
    void Pay(); // what is not paid yet

private:
    ShopInstanceStatus *History() const;
    bool CompleteGoal(ShopInstanceStatus &history, size_t index);
    void UploadRecord() const;

    const BattleMgr *day = nullptr;
    PBViewShop *shop = nullptr;
    int manaByGotGoal = 0; // diamonds to pay
    int incomePaid = 0;
    bool bWorldTimeEclpised = false;
};
