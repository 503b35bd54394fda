#pragma once
#include "engine/files/Fields.h"
#include <QString>

// What the player is asked to do, and what it pays.

struct Reward {
    enum Type { coins = 1, diamonds = 2, bagItem = 3 };
    static constexpr int randomFood = 998; // as the bag item of a daily or main task

    int rewardType = 0;
    int rewardCount = 0; // the amount, or the bag item's id
};

struct DailyTaskConfig {
    int id = 0;
    int category = 0; // GameConfig::DailyTaskType
    QString name;
    QString desc;
    int count = 0;
    int param = 0;
    int rewardType = 0;
    int rewardCount = 0;
    int guideId = 0;
    bool bOpen = false;
    int minLevel = 0;
    int maxLevel = 0;
    int rewardCount4IAP = 0;
    FIELDS(id, category, name, desc, count, param, rewardType, rewardCount, guideId, bOpen, minLevel, maxLevel,
           rewardCount4IAP)

    QString Name() const;
    QString Desc() const;
    int RewardCount() const;
    bool IsAvailable() const;
    static int Compare(const DailyTaskConfig &a, const DailyTaskConfig &b);
};

struct MainTaskConfig {
    int id = 0;
    int category = 0;
    QString name;
    QString desc;
    int count = 0;
    int param = 0;
    int rewardType = 0;
    int rewardCount = 0;
    int rewardCount4IAP = 0;
    int guideId = 0;
    bool bOpen = false;
    int prevId = 0; // the task whose reward must have been taken before
    int level = 0;
    FIELDS(id, category, name, desc, count, param, rewardType, rewardCount, rewardCount4IAP, guideId, bOpen, prevId,
           level)

    QString Name() const;
    QString Desc() const;
    int RewardCount() const;
    bool IsAvailable() const;
    static int Compare(const MainTaskConfig &a, const MainTaskConfig &b);
};

struct AchievementConfig {
    int id = 0;
    int category = 0; // GameConfig::AchievementType
    QString name;
    QString desc;
    int count = 0;
    int param = 0;
    int rewardType = 0;
    int rewardCount = 0;
    int rewardCount4IAP = 0;
    int tab = 0;
    FIELDS(id, category, name, desc, count, param, rewardType, rewardCount, rewardCount4IAP, tab)

    QString Name() const;
    QString Desc() const;
    int RewardCount() const;
    static int Compare(const AchievementConfig &a, const AchievementConfig &b);
};
