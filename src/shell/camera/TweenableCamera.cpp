#include "TweenableCamera.h"
#include "engine/scene/Tween.h"
#include <cmath>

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

void TweenableCamera::Shake(double seconds, float strength)
{
    if (!m_shake) {
        m_shake = new Tween(this);
        m_shake->from = 1;
        m_shake->to = 0;
    }
    if (!m_shake->isPlaying())
        m_still = place;
    m_shake->duration = seconds;
    m_shake->step = [this, seconds, strength](const QVector4D &left) {
        const double time = left.x() * seconds;
        const QVector3D way(float(std::sin(70 * time)), float(std::sin(93 * time)), float(std::sin(81 * time)));
        place = m_still + way * strength * left.x();
        emit moved();
    };
    m_shake->restart();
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
