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

#include "moc_EffectForDialogInFrame.cpp"
