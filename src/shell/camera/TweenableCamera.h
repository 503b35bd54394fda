#pragma once
#include "engine/Event.h"
#include "engine/scene/SceneCamera.h"

class Tween;

// The camera of a business day, which comes closer as the day begins.
class TweenableCamera : public SceneCamera
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double duration MEMBER duration)

public:
    using SceneCamera::SceneCamera;
    void StartZoomIn();
    void StartZoomOut();
    void Shake(double seconds, float strength);

    inline static Event<> OnZoomedIn;

    double duration = 1;

private:
    void zoom(float from, float to, std::function<void()> whenFinished = {});

    Tween *m_shake = nullptr;
    QVector3D m_still; // its place before it shook
};
