// What the red dots of the home screen count.
#include "data/DataSysUser.h"
#include "data/world/SandboxWorld.h"
#include "gui/reddots/RedDotItem.h"
#include "shell/Game.h"

namespace
{
using Dot = RedDotItem;

PBViewUser &record()
{
    return Game::PlayerRecord();
}

int unclaimedGoals(int tab)
{
    return record().bDailyTasks ? Game::User()->GetAchievementNumberReady2GetRewardByTab(tab) : 0;
}

const RedDotSource achievements1(Dot::Achieve1, [] { return unclaimedGoals(1); });
const RedDotSource achievements2(Dot::Achieve2, [] { return unclaimedGoals(2); });
const RedDotSource achievements3(Dot::Achieve3, [] { return unclaimedGoals(3); });
const RedDotSource medals(Dot::AchieveAll, [] {
    return record().bDailyTasks ? Game::User()->GetAchievementNumberReady2GetReward() : 0;
});
const RedDotSource dishes(
    Dot::NewDishLearned, [] { return int(Game::User()->GetNewlyLearnedDishes(-1).size()); },
    [] { Game::User()->MarkNewlyLearnedDishes(-1); });
const RedDotSource bag(
    Dot::BagItem, [] { return int(record().newlyGotItemsInBag.size()); }, [] { record().newlyGotItemsInBag.clear(); });
const RedDotSource dishesAndBag(Dot::NewDishAndNewBagItem, [] {
    return RedDotSource::count(Dot::BagItem) + RedDotSource::count(Dot::NewDishLearned);
});
const RedDotSource foods(Dot::NewFood, [] { return record().bDailyTasks ? int(record().newlyFoundDishes.size()) : 0; });
const RedDotSource signIn(Dot::SignIn,
                          [] { return int(record().bSignIn && Game::User()->IsAnySignInOrNBReward2Get()); });
const RedDotSource quiz(Dot::QuizContestOpen, [] { return int(Game::World()->currentWorldEffect.quizContest); });
} // namespace
