#pragma once
#include "engine/SceneCamera.h"
#include <QPointer>
#include <map>
#include <memory>

class GameCamera;

struct CameraAIParam {
    virtual ~CameraAIParam() = default;
};

// One way for the camera to behave.
class CameraAI
{
public:
    explicit CameraAI(int behaviour)
        : id(behaviour)
    {
    }
    virtual ~CameraAI() = default;
    virtual void Active(const CameraAIParam &) { }
    virtual void DeActive() { }
    virtual void LateUpdate() { }
    virtual void Release() { }

    int ID() const { return id; }
    GameCamera *Camera() const { return cam; }

protected:
    friend GameCamera;
    int id;
    GameCamera *cam = nullptr;
};

// The game's hold on the camera of the current scene, and the behaviours that may steer it.
class GameCamera
{
public:
    enum Clip {
        CLIP_NONE = 0,
        CLIP_LEFT = 1,
        CLIP_RIGHT = 2,
        CLIP_TOP = 4,
        CLIP_BOTTOM = 8,
        CLIP_FAR = 16,
        CLIP_NEAR = 32,
    };
    struct Bounds {
        QVector3D center;
        QVector3D size;
    };

    void RegisterAI(std::unique_ptr<CameraAI> ai); // an id is registered once
    void UnRegisterAI(int id);
    void ActiveCameraAI(int id, const CameraAIParam &param);
    void UpdateCameraAI(int id, const CameraAIParam &param);
    ::CameraAI *GetCameraAI(int id) const;
    ::CameraAI *CameraAI() const { return cameraAI; }
    void LateUpdate();
    void Release();

    SceneCamera *CorvaneCamera() const { return camera; }
    void SetCorvaneCamera(SceneCamera *newCamera); // a different one held before is destroyed

    void LookAt(const QVector3D &pos, const QVector3D &upward);
    QVector3D Target() const { return target; }
    QVector3D Up() const { return up; }
    int ClipWorldPos(const QVector3D &pos) const;
    bool IsAABBVisible(const Bounds &bounds) const;

private:
    std::map<int, std::unique_ptr<::CameraAI>> camAIMap;
    QPointer<SceneCamera> camera;
    ::CameraAI *cameraAI = nullptr;
    QVector3D target;
    QVector3D up{0, 1, 0};
};
