#include "data/DataSysUser.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "design/GameConfig.h"
#include "shell/Clock.h"
#include <algorithm>
#include <cmath>
#include <limits>

int DataSysUser::GetMaxStemina() const
{
    return viewUser->additionalMaxStemina + GameConfig::maxStenima;
}

bool DataSysUser::IsSteminaFull() const
{
    return viewUser->stemina >= GetMaxStemina();
}

bool DataSysUser::IsAnyStemina() const
{
    return viewUser->stemina > 0;
}

bool DataSysUser::CostStemina(int cost)
{
    if (viewUser->stemina < cost) {
        Notices::say(Texts::Get("sys_hint_notEnoughtEnergy"));
        return false;
    }
    if (viewUser->stemina == GetMaxStemina())
        viewUser->steminaRecoveryStartTick = Clock::Now().ticks;
    viewUser->stemina -= cost;
    RefreshResBar();
    return true;
}

void DataSysUser::IncreaseStemina(int delta, bool bLimitMax)
{
    viewUser->stemina += delta;
    if (bLimitMax)
        viewUser->stemina = std::min(viewUser->stemina, GetMaxStemina());
    RefreshResBar();
}

int DataSysUser::CalcSteminasShouldRecover(int &totalSec) const
{
    const double elapsed = Clock::Now().secondsSince({viewUser->steminaRecoveryStartTick});
    totalSec = int(std::clamp<double>(elapsed, 0, std::numeric_limits<int>::max()));
    return std::max(0, int(std::floor(float(totalSec) / 3600 * viewUser->steminaRecoveryPerHour)));
}

// Once a second. What has passed of a period is lost when a point comes.
void DataSysUser::RecoveryStemina()
{
    if (IsSteminaFull()) {
        steminaRecoverString = Texts::Get("mf_p5_full");
        return;
    }
    int totalSec = 0;
    const int points = CalcSteminasShouldRecover(totalSec);
    const bool wasClockSetBack = viewUser->steminaRecoveryStartTick > Clock::Now().ticks;
    if (points > 0)
        IncreaseStemina(points, true);
    if (points > 0 || wasClockSetBack) {
        viewUser->steminaRecoveryStartTick = Clock::Now().ticks;
        return;
    }
    const float period = viewUser->steminaRecoveryPerHour > 0 ? 3600 / viewUser->steminaRecoveryPerHour : 0;
    const float left = std::max(0.0f, std::floor(period - float(totalSec)));
    steminaRecoverString = Texts::Get("mf_p5_recoveryTimeLeft", {Texts::MinSec(left)});
}

bool DataSysUser::CheckChallengeTicket(int cost)
{
    if (viewUser->challengeTickets >= cost)
        return true;
    Notices::say(Texts::Get("sys_hint_notEnoughTicket"));
    return false;
}

bool DataSysUser::CheckTigerMachineTicket(int cost)
{
    if (viewUser->tigerMachineTickets >= cost)
        return true;
    Notices::say(Texts::Get("sys_hint_notEnoughTicket"));
    return false;
}

void DataSysUser::CostChallengeTicket(int cost)
{
    viewUser->challengeTickets -= cost;
}

void DataSysUser::CostTigerMachineTicket(int cost)
{
    viewUser->tigerMachineTickets -= cost;
}

bool DataSysUser::HasTigerMachineTicket() const
{
    return viewUser->tigerMachineTickets > 0;
}
