#pragma once
#include "data/records/PBShopParts.h"
#include "design/configs/InstanceConfig.h"
#include <vector>

class BattleMgr;
struct PBViewShop;

// What a finished business day changes: records, star points, diamonds, coins and the calendar. Each change is made
// once, however often the screen asks.
class Settlement
{
public:
    using Goal = InstanceConfig::InstancePerformanceCheck;
    struct JudgedGoal {
        Goal goal;
        bool isMet = false;
        bool isNew = false; // reached for the first time
    };

    // What an advert or diamonds can still change, until the player has answered.
    enum Offer { noOffer, missedGoal, moreIncome };

    Settlement() = default; // of no day
    explicit Settlement(const BattleMgr &day);
    static Settlement OfLastDay(); // of the player's shop, when all else is settled

    static Offer OpenOffer();
    static Offer CloseOffer(); // the one that was open

    PBViewShop *Shop() const { return shop; }
    bool IsToday() const; // not a past day again
    bool IsChallenge() const;

    // All that is certain, at once: whoever closes the game while the screen still counts finds it done.
    void Settle();
    bool IsRecord() const { return isRecord; } // the shop's best day
    int Reputation() const { return reputation; }
    int ExtraReputation() const { return extraReputation; } // what the shop's effects add
    const std::vector<JudgedGoal> &Goals() const { return goals; }
    std::vector<JudgedGoal> JudgeLimits() const; // what must not happen
    bool IsGoalMissed() const;

    void GrantGoal(); // a missed one, for an advert or diamonds
    void CountBoughtGoal() const;
    void DoubleIncome();
    void PassDay();
    void Pay(); // what is not paid yet

private:
    Offer BestOffer() const;
    void CountIncome();
    void CompareIncome(int more); // with the best day, now that it has grown
    int CountReputation() const;
    std::vector<JudgedGoal> SettleGoals(); // with the points for those that were reached
    void CountMisses() const;
    ShopInstanceStatus *History() const;
    bool CompleteGoal(ShopInstanceStatus &history, size_t index);
    void UploadRecord() const;

    const BattleMgr *day = nullptr;
    PBViewShop *shop = nullptr;
    QString date; // under which the shop's history has it
    bool isRecord = false;
    int reputation = 0;
    int extraReputation = 0;
    std::vector<JudgedGoal> goals;
    int manaByGotGoal = 0; // diamonds to pay
    int incomePaid = 0;
    bool bWorldTimeEclpised = false;
};
