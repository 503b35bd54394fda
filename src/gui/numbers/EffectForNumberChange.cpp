#include "EffectForNumberChange.h"
#include "design/UIFormat.h"

void EffectForNumberChange::Init(int src, int dest, ProcessComplete whenDone)
{
    if (src == dest)
        return;
    number = {0, dest, RunningNumber::SpeedFor(double(dest) - src, 10)};
    onComplete = std::move(whenDone);
    emit changed();
}

void EffectForNumberChange::onUpdate(double seconds)
{
    if (!number.IsRunning())
        return;
    number.Update(seconds);
    emit changed();
    if (number.IsRunning())
        return;
    if (onComplete)
        std::exchange(onComplete, {})();
    emit arrived();
}

QString EffectForNumberChange::Text() const
{
    return UIUtil::GetCashString(int(number.value));
}

#include "moc_EffectForNumberChange.cpp"
