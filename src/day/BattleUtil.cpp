#include "BattleUtil.h"
#include "engine/scene/SceneHost.h"
#include "shell/camera/TweenableCamera.h"

TweenableCamera *BattleUtil::DayCamera()
{
    return qobject_cast<TweenableCamera *>(SceneHost::find("Main Camera"));
}

void BattleUtil::CameraShake(double seconds, float strength)
{
    if (TweenableCamera *camera = DayCamera())
        camera->Shake(seconds, strength);
}
