#include "LogicSceneMgr.h"
#include "OperationMgr.h"

LogicSceneMgr::LogicSceneMgr() = default;
LogicSceneMgr::~LogicSceneMgr() = default;

void LogicSceneMgr::Start() { }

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

void LogicSceneMgr::LateUpdate() { }

void LogicSceneMgr::ShutDown()
{
    SetOpMgr(nullptr);
}

QVector3D LogicSceneMgr::GetTerrainInsect(const QVector3D &origin, const QVector3D &direction)
{
    return qFuzzyIsNull(direction.y()) ? origin : origin - direction * (origin.y() / direction.y());
}
