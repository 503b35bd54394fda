#pragma once
#include "data/UnlockNotices.h"
#include "data/user/UserPart.h"
#include <vector>

struct DailyTaskConfig;
struct MainTaskConfig;
struct Reward;

// Daily tasks, main tasks and the chef contest.
class UserTasks : public virtual UserPart
{
public:
    void ResetDailyTaskStatus();
    void UpdateDailyTaskStatus(int taskType, int data);
    int GetDailyTaskStatus(const DailyTaskConfig &taskCfg) const;
    bool IsDailyTaskReady2GetReward(const DailyTaskConfig &cfg) const;
    bool IsDailyTaskRewardGot(const DailyTaskConfig &info) const;
    void GotDailyTaskReward(const DailyTaskConfig &info);
    int GetDailyTaskNumberReady2GetReward() const;
    std::vector<const MainTaskConfig *> GetCurrentMainTasks() const;
    int GetMainTaskStatus(const MainTaskConfig &cfg) const;
    bool IsMainTaskDone(const MainTaskConfig &cfg) const;
    bool IsMainTaskRewardGot(int id) const;
    void GotMainTaskReward(const MainTaskConfig &info);
    // The kind of shop in which a task can be done; 0: any, or the one that the player runs.
    int ShopTypeFor(const MainTaskConfig &cfg) const;
    int ShopTypeFor(const DailyTaskConfig &job) const;
    bool IsChefContestWon(int peopleId) const;
    int ChefToBeatFirst(int peopleId) const; // or that one, if nobody stands before
    static int FirstChefOf(int shopType); // the other four follow by number; 0: no such shop
    static int ShopOfChef(int peopleId);
    // Gives the bag items of a first win, and returns the notice of them for when the host has spoken.
    UnlockNotices::Rows SetChefContestProgress(int peopleId, const std::vector<Reward> &rewards);
};
