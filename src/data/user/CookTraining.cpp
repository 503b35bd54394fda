#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/OpenSlot.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "shell/Clock.h"

void DataSysUser::StartNewCookTrain(int dishId, int duration)
{
    PBViewUser &user = *viewUser;
    if (user.bInCookTrain)
        return;
    user.bInCookTrain = true;
    user.bCookTrainResultTriggered = false;
    user.cookTrainStartTick = Clock::Now().ticks;
    user.cookTrainObjective = dishId;
    user.cookTrainTotalMinutes = duration;
    Notices::say(Texts::Get("sys_hint_startTraining"));
    OpenSlot::SaveAll();
}

bool DataSysUser::CheckCookTrainCompleted() const
{
    return viewUser->bInCookTrain
        && int(Clock::Now().secondsSince({viewUser->cookTrainStartTick}) / 60) >= viewUser->cookTrainTotalMinutes;
}

// The home screen shows the result: at once when it is open and no guide runs, else when it opens.
void DataSysUser::EndCookTrain()
{
    viewUser->bInCookTrain = false;
    viewUser->bCookTrainResultTriggered = false;
    PlayerEvents::cookTraining();
    OpenSlot::SaveAll();
}

QString DataSysUser::GetCookTrainTimeLeft() const
{
    if (!viewUser->bInCookTrain)
        return {};
    return Texts::HourMinSec(viewUser->cookTrainTotalMinutes * 60
                             - Clock::Now().secondsSince({viewUser->cookTrainStartTick}));
}
