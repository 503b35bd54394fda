#include "PlayerPage.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"

void PlayerPage::Refresh()
{
    const DataSysUser &data = *Game::User();
    const PeopleConfig &role = data.viewUser->myRole;
    const BagItemConfig *food = Game::GDHolder()->GetBagItemConfig(role.favoriteFood);
    person = {role.bodyParam, role.gender, 0};
    mood = data.viewUser->mood;
    playerName = role.name;
    favouriteFood = Texts::Get("mf_favoriteFood", {food ? food->Name() : StringResMgr::GetMutiText("none")});
    favouriteFoodPicture = food ? food->Picture() : QString();
    charm = role.charm;
    strength = role.strength;
    foodExp = role.foodExp;
    cookScore = data.GetTotalCookScore();
    emit changed();
}

void PlayerPage::UpdateTraining()
{
    const DataSysUser &data = *Game::User();
    const QString text =
        data.viewUser->bInCookTrain ? Texts::Get("training_timeLeft", {data.GetCookTrainTimeLeft()}) : QString();
    if (std::exchange(training, text) != text)
        emit trainingChanged();
}
