#pragma once
#include <vector>

// Where a release may learn what players do. This one watches nobody: nothing is kept, and nothing is sent.
class UserLogMgr
{
public:
    static UserLogMgr &Instance();

    // The game's date, a code of UserBehaviorType, and what it was about.
    void CreateLog(int gameYear, int gameMonth, int gameDay, int behaviorId, int behaviorParam);
    void Upload() const;

    std::vector<int> logData;
};

// Told how far players get.
class StaticsUtil
{
public:
    static StaticsUtil &GetInstance();
    void SetUserLevel(int level);
};
