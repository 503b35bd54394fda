#include "SwitchScreenClip.h"
#include "engine/Later.h"
#include "engine/scene/Tween.h"

void SwitchScreenClip::StartTween(const QRectF &target)
{
    Later::cancel(this);
    Later::call(this, 0, [this, target] { glide(target); });
}

void SwitchScreenClip::DarkenWholeScreen()
{
    Later::cancel(this);
    Tween::on(this, Tween::Value).stop();
    window = {};
    emit moved();
}

void SwitchScreenClip::glide(const QRectF &target)
{
    const double rim = padding / 2;
    const QRectF to = target.adjusted(-rim, -rim, rim, rim);
    const QRectF from = window.isEmpty() ? QRectF(to.center(), QSizeF()) : window;
    Tween::on(this, Tween::Value).step = [this](const QVector4D &place) {
        window = {place.x(), place.y(), place.z(), place.w()};
        emit moved();
    };
    Tween::run(this, Tween::Value, from, to, duration).ease = QEasingCurve::OutCubic;
}

#include "moc_SwitchScreenClip.cpp"
