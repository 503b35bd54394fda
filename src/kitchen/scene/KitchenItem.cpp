#include "KitchenItem.h"
#include "engine/scene/SceneWorld.h"

QVector2D KitchenItem::Place() const
{
    return SceneWorld::worldAt(position() + QPointF(width(), height()) / 2);
}

void KitchenItem::PutAt(QVector2D place)
{
    setPosition(SceneWorld::place(place) - QPointF(width(), height()) / 2);
}

void KitchenItem::SetPressed(bool pressed)
{
    if (std::exchange(m_pressed, pressed) != pressed)
        emit touchChanged();
}

void KitchenItem::SetInviting(bool inviting, bool aimedAt)
{
    if (m_inviting == inviting && m_aimedAt == aimedAt)
        return;
    m_inviting = inviting;
    m_aimedAt = aimedAt;
    emit touchChanged();
}
