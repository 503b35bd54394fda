#include "EffectForPartShownByOrder.h"
#include "engine/Later.h"
#include "engine/Tween.h"

void EffectForPartShownByOrder::onEnable()
{
    Later::cancel(this);
    Later::call(this, 0, [this] { CeilsAppear(); }); // by then the cells stand in their places
}

void EffectForPartShownByOrder::CeilsAppear()
{
    double delay = delayToShow;
    for (QQuickItem *part : parts()) {
        appear(part, delay);
        delay += ceilTweenInterval;
    }
    if (bDoTweenOnce)
        ceilTweenType = None;
}

QList<QQuickItem *> EffectForPartShownByOrder::parts() const
{
    if (!parts2Show.isEmpty() || !parentItem())
        return parts2Show;
    QList<QQuickItem *> beside;
    for (QQuickItem *item : parentItem()->childItems())
        if (item != this && item->isVisible() && item->width() > 0)
            beside << item;
    return beside;
}

void EffectForPartShownByOrder::appear(QQuickItem *part, double delay) const
{
    const auto run = [&](Tween::Kind kind, const QVariant &from, const QVariant &to, QEasingCurve ease) {
        Tween &tween = Tween::run(part, kind, from, to, ceilTweenDuration);
        tween.delay = delay;
        tween.ease = ease;
    };
    const auto slide = [&](double x, double y) {
        if (Tween &before = Tween::on(part, Tween::Position); before.isPlaying())
            before.apply(1); // it never got to its place
        const double side = bInverse ? 1 : -1;
        run(Tween::Position, part->position() + side * QPointF(x, y), part->position(), QEasingCurve::OutBack);
    };
    constexpr double away = 340;
    switch (ceilTweenType) {
    case None:
        return;
    case FadeIn:
        break;
    case ScaleIn:
        run(Tween::Scale, 0.0, 1.0, QEasingCurve::OutBack);
        return;
    case ScaleFadeIn:
        run(Tween::Scale, QVector3D(1, 0, 1), QVector3D(1, 1, 1), QEasingCurve::OutBack);
        break;
    case MoveInHorizentally:
        slide(away, 0);
        break;
    case MoveTwoStepIn:
    case MoveInVertically:
        slide(0, -away);
        break;
    }
    run(Tween::Alpha, 0.0, 1.0, QEasingCurve::Linear);
}
