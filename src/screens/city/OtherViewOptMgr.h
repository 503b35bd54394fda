#pragma once
#include "shell/states/OperationMgr.h"
#include <QPointF>
#include <QPointer>
#include <QVector2D>

class SceneCamera;
class cityTileMap;

// Touches on the town's map: a finger slides it and lets it glide, two zoom, a tap chooses a building.
class OtherViewOptMgr : public OperationMgr
{
public:
    OtherViewOptMgr(SceneCamera &camera, cityTileMap &map);
    void CaptureInputAction(InputAction &action) override;
    void Update() override;

    void LookAt(QPointF place,
                double above); // brings a place of the world that far above the middle, in screen heights

private:
    void Click(QPointF pos);
    void Drag(QPointF pos);
    void ExecuteMoveCam(QPointF moved); // by screen points
    void Pinch(double distance, QPointF middle);
    void Zoom(double size, QPointF around);
    void MoveTo(QVector2D place); // within the town

    QPointer<SceneCamera> camera;
    QPointer<cityTileMap> map;
    QPointF CurrentClickPos;
    QPointF OldClickPos; // null: no drag has begun
    QPointF camMoveSpeed; // screen points in a second
    double lastDragTime = 0;
    double pinchDistance = 0; // 0: no pinch has begun
    double wantedSize;
    QPointF zoomCentre;
    bool isGuided = false;
    QVector2D wantedPlace;
};
