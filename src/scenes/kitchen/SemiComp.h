#pragma once
#include "DraggableObj.h"
#include <QRectF>

class Equipment;
class EquipmentComp;

// The food in the making that lies on an appliance, or in it.
class SemiComp : public DraggableObj
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QRectF foodPlace MEMBER m_foodPlace NOTIFY placed)
    Q_PROPERTY(bool flipped READ IsFlipped NOTIFY looksChanged)

public:
    using DraggableObj::DraggableObj;
    void Initialize(const EquipmentComp &appliance);
    void Tap(QVector2D point) override;
    void Forget() override;
    bool CanDrag() const override;
    KitchenTouch::Drop LetGo(const KitchenTouch::Target &target) override;

    Equipment *Owner() const { return m_owner; }
    bool IsFlipped() const { return m_flipped; }

signals:
    void placed();

private:
    void ShowFood();
    void OnRipe(int level, bool flip);

    Equipment *m_owner = nullptr;
    QRectF m_foodPlace;
    bool m_flipped = false;
    bool m_shownBefore = false;
};
