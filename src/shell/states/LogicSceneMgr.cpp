#include "LogicSceneMgr.h"
#include "OperationMgr.h"
#include "shell/camera/NormalCamAI.h"

LogicSceneMgr::LogicSceneMgr() = default;
LogicSceneMgr::~LogicSceneMgr() = default;

void LogicSceneMgr::Start()
{
    cam = std::make_unique<GameCamera>();
    cam->RegisterAI(std::make_unique<NormalCamAI>(1));
}

void LogicSceneMgr::SetOpMgr(std::unique_ptr<::OperationMgr> newOpMgr)
{
    if (opMgr)
        opMgr->Release();
    opMgr = std::move(newOpMgr);
}

void LogicSceneMgr::Update()
{
    if (opMgr)
        opMgr->Update();
}

void LogicSceneMgr::LateUpdate()
{
    if (cam)
        cam->LateUpdate();
}

void LogicSceneMgr::ShutDown()
{
    SetOpMgr(nullptr);
    if (cam)
        cam->Release();
    cam.reset();
}

QVector3D LogicSceneMgr::GetTerrainInsect(const QVector3D &origin, const QVector3D &direction)
{
    return qFuzzyIsNull(direction.y()) ? origin : origin - direction * (origin.y() / direction.y());
}

QVector3D LogicSceneMgr::GetTerrainInsect(QPointF screenPoint) const
{
    const SceneCamera *sight = cam ? cam->CorvaneCamera() : nullptr;
    if (!sight)
        return {};
    const QVector3D point = sight->screenToViewport({float(screenPoint.x()), float(screenPoint.y()), 0});
    const Ray ray = sight->rayThroughViewport({point.x(), point.y()});
    return GetTerrainInsect(ray.origin, ray.direction);
}
