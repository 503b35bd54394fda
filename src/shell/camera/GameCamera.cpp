#include "GameCamera.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include <QDebug>

void GameCamera::RegisterAI(std::unique_ptr<::CameraAI> ai)
{
    if (!ai)
        return;
    ai->cam = this;
    const int id = ai->id;
    camAIMap.try_emplace(id, std::move(ai));
}

void GameCamera::UnRegisterAI(int id)
{
    const auto known = camAIMap.find(id);
    if (known == camAIMap.end())
        return;
    if (known->second.get() == cameraAI)
        cameraAI = nullptr;
    camAIMap.erase(known);
}

void GameCamera::ActiveCameraAI(int id, const CameraAIParam &param)
{
    ::CameraAI *ai = GetCameraAI(id);
    if (!ai)
        return;
    if (cameraAI)
        cameraAI->DeActive();
    cameraAI = ai;
    ai->Active(param);
}

void GameCamera::UpdateCameraAI(int id, const CameraAIParam &param)
{
    if (::CameraAI *ai = GetCameraAI(id); ai && ai == cameraAI)
        ai->Active(param);
}

CameraAI *GameCamera::GetCameraAI(int id) const
{
    if (const auto known = camAIMap.find(id); known != camAIMap.end())
        return known->second.get();
    qDebug("unknown cam ai: %d", id);
    return nullptr;
}

void GameCamera::LateUpdate()
{
    if (Active() && cameraAI)
        cameraAI->LateUpdate();
}

void GameCamera::Release()
{
    for (const auto &[id, ai] : camAIMap)
        ai->Release();
    cameraAI = nullptr;
    camAIMap.clear();
    destroyItem(camera);
    camera = nullptr;
}

void GameCamera::SetCorvaneCamera(SceneCamera *newCamera)
{
    if (newCamera == camera)
        return;
    destroyItem(camera);
    camera = newCamera;
}

SceneCamera *GameCamera::CreateDefCamera()
{
    auto *made = new SceneCamera(SceneHost::stage()); // beside the scene, so that it survives scene changes
    made->setParent(SceneHost::stage());
    made->setObjectName("default_camera");
    made->farPlane = 1024;
    made->cullingMask = ~(1u << SceneCamera::GuiLayer | 1u << SceneCamera::WaterLayer);
    SetCorvaneCamera(made);
    return made;
}

void GameCamera::LookAt(const QVector3D &pos, const QVector3D &upward)
{
    target = pos;
    up = upward;
    SetRotation(QQuaternion::fromDirection(pos - Position(), up));
}

int GameCamera::ClipWorldPos(const QVector3D &pos) const
{
    const QVector3D seen = WorldToViewportPoint(pos);
    int flags = CLIP_NONE;
    if (seen.x() < 0)
        flags |= CLIP_LEFT;
    else if (seen.x() > 1)
        flags |= CLIP_RIGHT;
    if (seen.y() < 0)
        flags |= CLIP_BOTTOM;
    else if (seen.y() > 1)
        flags |= CLIP_TOP;
    if (seen.z() < Near())
        flags |= CLIP_NEAR;
    else if (seen.z() > Far())
        flags |= CLIP_FAR;
    return flags;
}

bool GameCamera::IsAABBVisible(const Bounds &bounds) const
{
    const QVector3D half = bounds.size / 2;
    if (half.x() == 0 || half.y() == 0 || half.z() == 0)
        return false;
    int shared = ~0;
    for (int corner = 0; corner < 8 && shared != CLIP_NONE; ++corner) {
        const QVector3D side(corner & 1 ? 1 : -1, corner & 2 ? 1 : -1, corner & 4 ? 1 : -1);
        shared &= ClipWorldPos(bounds.center + half * side);
    }
    return shared == CLIP_NONE;
}

void GameCamera::SetPosition(const QVector3D &position)
{
    Lens().place = position;
    emit Lens().moved();
}

void GameCamera::SetRotation(const QQuaternion &rotation)
{
    Lens().turn = rotation;
    emit Lens().moved();
}

QVector3D GameCamera::ScreenToWorldPoint(const QVector3D &point) const
{
    return ViewportToWorldPoint(ScreenToViewportPoint(point));
}

Ray GameCamera::ScreenPointToRay(QPointF point) const
{
    return ViewportPointToRay(ScreenToViewportPoint(QVector3D(point)).toPointF());
}
