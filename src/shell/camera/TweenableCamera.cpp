#include "TweenableCamera.h"
#include "engine/scene/Tween.h"

namespace
{
constexpr float near = 16;
constexpr float far = 20;

} // namespace

void TweenableCamera::StartZoomIn()
{
    zoom(far, near, [] { OnZoomedIn(); });
}

void TweenableCamera::StartZoomOut()
{
    zoom(near, far);
}

void TweenableCamera::zoom(float from, float to, std::function<void()> whenFinished)
{
    Tween &tween = Tween::on(this, Tween::Value);
    tween.ease = QEasingCurve::InExpo;
    tween.step = [this](const QVector4D &value) {
        orthographicSize = value.x();
        emit moved();
    };
    Tween::run(this, Tween::Value, from, to, duration, {}, std::move(whenFinished));
}

#include "moc_TweenableCamera.cpp"
