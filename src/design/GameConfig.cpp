#include "GameConfig.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"
#include <algorithm>

QString GameConfig::manageTrainTypesDesc(int type)
{
    return StringResMgr::GetMutiText("manageTrain_" + QString::number(type + 1));
}

int GameConfig::GetDishProficencyLevel(int p)
{
    return int(std::count_if(dishProficencyThreshold.begin(), dishProficencyThreshold.end(),
                             [p](int threshold) { return p >= threshold; }));
}

int GameConfig::GetNextProficencyLevelValue(int level)
{
    return level < 1 || level > GetMaxProficencyLevel() ? 0 : dishProficencyThreshold[level - 1];
}

QString GameConfig::GetServerURL()
{
    return Game::IsIAPEnabled() ? ostrelIAPServerURL : officalServerURL;
}
