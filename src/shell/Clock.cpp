#include "Clock.h"
#include "engine/device/TimeSource.h"
#include <algorithm>

namespace
{
DateTime serverDt;
DateTime localStartDt; // the device's date-time when serverDt was set
} // namespace

void Clock::Start()
{
    serverDt = localStartDt = {};
    const qint64 now = TimeSource::local().ms();
    frameTime = localSysTime = startTime = now;
    ahead = TimeSource::ahead() * 1000LL;
    nextSecTime = now + GetTimeUtilNextSecond();
}

void Clock::Update()
{
    const qint64 now = TimeSource::local().ms();
    const qint64 zone = TimeSource::ahead() * 1000LL;
    const qint64 moved = now - std::exchange(localSysTime, now);
    const qint64 passed = std::max<qint64>(moved - (zone - std::exchange(ahead, zone)), 0);
    frameTime += moved; // follows the device's clock, even when it is set back
    deltaTimeSec = float(passed) / 1000;
    if (moved != passed) {
        nextSecTime += moved - passed;
        OnClockSet(moved - passed);
    }

    // At most one tick in a frame: after a stall, the missed ticks follow in the next frames.
    if (nextSecTime <= frameTime) {
        nextSecTime += 1000;
        UpdatePerSec(1);
    }
    if (TimerDelta > 0) {
        TimerDelta -= deltaTimeSec;
        return;
    }
    TimerDelta = 0;
    if (OnTimeOver) {
        OnTimeOver();
        OnTimeOver = nullptr;
    }
}

void Clock::SetTimer(float delaySeconds, TimeOverHandle handler)
{
    if (IsTimerPending())
        return;
    TimerDelta = delaySeconds;
    OnTimeOver = std::move(handler);
}

DateTime Clock::Now()
{
    return {serverDt.ticks + TimeSource::local().ticks - localStartDt.ticks};
}

DateTime Clock::ServerDt()
{
    return serverDt;
}

void Clock::SetServerDt(DateTime value)
{
    serverDt = value;
    localStartDt = TimeSource::local();
}

QString Clock::getUnixTimeString()
{
    return QString::number((TimeSource::utc().ticks - DateTime::ticksAt1970) / 10'000'000);
}

void Clock::UpdatePerSec(int seconds)
{
    OnSecond(seconds);
}
