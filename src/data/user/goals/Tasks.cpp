#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/PlayerEvents.h"
#include "data/user/money/Rewards.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "engine/Lists.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include <algorithm>
#include <set>

namespace
{
using DailyTask = GameConfig::DailyTaskType;
constexpr int dailyTaskCount = 5;

// Whether today's player can do tasks of this type at all.
bool canBeDone(const DataSysUser &user, int taskType)
{
    switch (taskType) {
    case DailyTask::employeeTranined:
    case DailyTask::employeeCmd:
        return user.GetEmployeeCount() > 1;
    case DailyTask::cafeUpgrade:
        return user.GetCafeLevel4FunctionalityOpen() < 50;
    case DailyTask::buyDeco:
        return user.GetNextDecoRoom() >= 0;
    default:
        return true;
    }
}
} // namespace

void UserTasks::ResetDailyTaskStatus()
{
    PBViewUser &user = *viewUser;
    user.dailyTaskStatus.clear();
    for (int type = DailyTask::start; type <= DailyTask::end; ++type)
        user.dailyTaskStatus[type] = 0;

    const auto available = Game::GDHolder()->GetAvailableDailyTask();
    std::set<int> possible;
    for (const DailyTaskConfig *task : available)
        if (canBeDone(all(), task->category))
            possible.insert(task->id);
    const size_t count = std::min<size_t>(possible.size(), dailyTaskCount);
    user.curDailyTasks.clear();
    while (user.curDailyTasks.size() < count) {
        const int id = available[Random::draw(0, int(available.size()))]->id;
        if (possible.contains(id))
            Lists::addOnce(user.curDailyTasks, id);
    }
    user.dailyTaskDone.clear();
    user.dailyTaskGrandRewardGot = false;
}

void UserTasks::UpdateDailyTaskStatus(int taskType, int data)
{
    viewUser->dailyTaskStatus[taskType] += data;
    PlayerEvents::tasks();
}

int UserTasks::GetDailyTaskStatus(const DailyTaskConfig &taskCfg) const
{
    const auto progress = viewUser->dailyTaskStatus.find(taskCfg.category);
    return progress == viewUser->dailyTaskStatus.end() ? 0 : progress->second;
}

bool UserTasks::IsDailyTaskReady2GetReward(const DailyTaskConfig &cfg) const
{
    return GetDailyTaskStatus(cfg) >= cfg.count;
}

bool UserTasks::IsDailyTaskRewardGot(const DailyTaskConfig &info) const
{
    return Lists::contains(viewUser->dailyTaskDone, info.id);
}

void UserTasks::GotDailyTaskReward(const DailyTaskConfig &info)
{
    Lists::addOnce(viewUser->dailyTaskDone, info.id);
}

int UserTasks::GetDailyTaskNumberReady2GetReward() const
{
    return int(std::count_if(viewUser->curDailyTasks.begin(), viewUser->curDailyTasks.end(), [this](int id) {
        const DailyTaskConfig *task = Game::GDHolder()->GetDailyTask(id);
        return task && !IsDailyTaskRewardGot(*task) && IsDailyTaskReady2GetReward(*task);
    }));
}

std::vector<const MainTaskConfig *> UserTasks::GetCurrentMainTasks() const
{
    std::vector<const MainTaskConfig *> tasks;
    const int cafeLevel = all().GetCafeLevel4FunctionalityOpen();
    for (const MainTaskConfig &task : Game::GDHolder()->GetAllMainTasks())
        if (task.bOpen && !IsMainTaskRewardGot(task.id) && (task.prevId <= 0 || IsMainTaskRewardGot(task.prevId))
            && (task.level == 0 || task.level <= cafeLevel))
            tasks.push_back(&task);
    return tasks;
}

bool UserTasks::IsMainTaskDone(const MainTaskConfig &cfg) const
{
    return all().GetAchievementStatus(cfg.category, cfg.param) >= cfg.count;
}

bool UserTasks::IsMainTaskRewardGot(int id) const
{
    return Lists::contains(viewUser->mainTaskRewardGot, id);
}

void UserTasks::GotMainTaskReward(const MainTaskConfig &info)
{
    Lists::addOnce(viewUser->mainTaskRewardGot, info.id);
}

bool UserTasks::IsChefContestWon(int peopleId) const
{
    return Lists::contains(viewUser->chefContestProgress, peopleId);
}

void UserTasks::SetChefContestProgress(int peopleId, const std::vector<Reward> &rewards)
{
    if (!IsChefContestWon(peopleId)) {
        viewUser->chefContestProgress.push_back(peopleId);
        Rewards::Gift gift;
        for (const Reward &reward : rewards)
            gift.items.push_back({reward.rewardType, reward.rewardCount});
        Rewards::Give(gift);
    }
    OpenSlot::SaveUser();
}
