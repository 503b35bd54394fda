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
    nextSecTime = now + GetTimeUtilNextSecond();
}

void Clock::Update()
{
    const qint64 now = TimeSource::local().ms();
    const qint64 passed = now - std::exchange(localSysTime, now);
    frameTime += passed; // back too, when the device's clock was set back
    deltaTimeSec = float(std::max<qint64>(passed, 0)) / 1000;
    if (passed < 0) {
        nextSecTime += passed;
        OnSetBack(-passed);
    }

    // At most one tick in a frame: after a stall they catch up one by one.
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
