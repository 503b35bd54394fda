#pragma once
#include <QPointF>
#include <QVector3D>
#include <memory>

class GameCamera;
class OperationMgr;

// What belongs to the scene being played: its touch operations, the game camera and the ground.
class LogicSceneMgr
{
public:
    LogicSceneMgr();
    ~LogicSceneMgr();
    void Start();
    void Update();
    void LateUpdate();
    void ShutDown();

    void SetOpMgr(std::unique_ptr<::OperationMgr> newOpMgr); // null: the scene takes no touches
    ::OperationMgr *OperationMgr() const { return opMgr.get(); }
    GameCamera *Camera() const { return cam; }

    // Where the line of the ray meets the ground (y = 0), also behind its origin; the origin when it runs parallel.
    static QVector3D GetTerrainInsect(const QVector3D &origin, const QVector3D &direction);

private:
    GameCamera *cam = nullptr;
    std::unique_ptr<::OperationMgr> opMgr;
};
