#include "TweenableCamera.h"
#include "engine/scene/Tween.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"

namespace
{
constexpr float near = 16;
constexpr float far = 20;

void fadeInDayScreen()
{
    GUIFrameMgr *frames = Game::GUIFrameMgr();
    if (frames && frames->IsActive(GUIFrameID::BattleUIFrame))
        frames->GetFrame(GUIFrameID::BattleUIFrame)->CallWapperFunction("FadeIn");
}
} // namespace

void TweenableCamera::StartZoomIn()
{
    zoom(far, near, fadeInDayScreen);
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
