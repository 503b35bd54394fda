#include "EffectForDialogInFrame.h"
#include "engine/scene/Tween.h"

void EffectForDialogInFrame::onEnable()
{
    Tween::run(this, Tween::Scale, 1.5, 1.0, 0.2).ease = QEasingCurve::OutBack;
    Tween::run(this, Tween::Alpha, 0.0, 1.0, 0.2);
}

void EffectForDialogInFrame::Hide(bool bAtOnce)
{
    if (bAtOnce) {
        setVisible(false);
        return;
    }
    Tween::run(this, Tween::Scale, 1.2, 0.5, 0.2, {}, [this] { setVisible(false); });
    Tween::run(this, Tween::Alpha, 1.0, 0.0, 0.2);
}

void EffectScale::onEnable()
{
    constexpr double duration = 0.2;
    Tween::run(this, Tween::Scale, scaleFromWhenShow, scaleToWhenShow, duration);
    Tween::run(this, Tween::Position, posFromWhenShow, posToWhenShow, duration);
}

void EffectScale::Hide(bool bAtOnce)
{
    if (bAtOnce)
        return setVisible(false);
    Tween::run(this, Tween::Scale, scaleFromWhenHide, scaleToWhenHide, 0.2, {}, [this] { setVisible(false); });
}

#include "moc_EffectForDialogInFrame.cpp"
