#pragma once
#include <memory>

struct InputAction;
struct InputActionListener;

// What touches do in a scene: the home's, the day's or the city's. Installed by LogicSceneMgr::SetOpMgr.
class OperationMgr
{
public:
    virtual ~OperationMgr() = default;
    virtual void CaptureInputAction(InputAction &action) = 0;
    virtual void Release() { } // it is being replaced, or the scene ends
    virtual void Update() { }

    const std::shared_ptr<InputActionListener> &IA_Listener() const { return listener; }

protected:
    std::shared_ptr<InputActionListener> listener;
};
