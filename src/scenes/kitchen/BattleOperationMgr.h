#pragma once
#include "DraggableObj.h"
#include "shell/states/OperationMgr.h"
#include <QPointF>
#include <QPointer>

// What fingers do in the kitchen: taps go to what was touched, food is carried to whoever wants it. A dish that was
// only tapped stays in the hand, until the next touch says where it goes.
class BattleOperationMgr : public OperationMgr
{
public:
    void CaptureInputAction(InputAction &action) override;
    void Update() override;

    DraggableObj *ObjDragging() const { return m_held; }

private:
    void Press(QPointF screen);
    bool IsTouchForHeld() const; // by what is pressed
    void Unpress();
    void Drag(QPointF screen);
    void LetGo(); // where the finger was last
    void Tap();
    void TakeInstantDish();
    void Hold(DraggableObj &item);
    void EndHold(KitchenTouch::Drop result);
    void ShowTargets(); // to what is held, now that the finger is where it is
    KitchenItem *Target() const; // under the finger, for what is held

    QPointF m_finger; // design pixels from the bottom left
    QPointF m_pressedAt;
    QPointer<KitchenItem> m_pressed;
    QPointer<DraggableObj> m_held;
    bool m_isCarrying = false; // the finger has moved far enough to mean it
};
