#include "Pose.h"
#include <QMatrix4x4>

namespace
{
const char *const poseName = "_pose";
} // namespace

Pose::Pose(QQuickItem *item)
    : QQuickTransform(item)
{
    item->setProperty(poseName, QVariant::fromValue<QObject *>(this));
    appendToItem(item);
}

Pose *Pose::find(const QQuickItem *item)
{
    return static_cast<Pose *>(item->property(poseName).value<QObject *>());
}

Pose &Pose::of(QQuickItem *item)
{
    Pose *known = find(item);
    return known ? *known : *new Pose(item);
}

void Pose::setScale(QQuickItem *item, float x, float y)
{
    const bool even = x == y;
    item->setScale(even ? x : 1);
    if (even && !find(item))
        return;
    Pose &pose = of(item);
    pose.m_scaleX = even ? 1 : x;
    pose.m_scaleY = even ? 1 : y;
    pose.update();
}

void Pose::setAngles(QQuickItem *item, const QVector3D &degrees)
{
    item->setRotation(degrees.z());
    if (degrees.x() == 0 && degrees.y() == 0 && !find(item))
        return;
    Pose &pose = of(item);
    pose.m_angleX = degrees.x();
    pose.m_angleY = degrees.y();
    pose.update();
}

QVector3D Pose::angles(const QQuickItem *item)
{
    const Pose *pose = find(item);
    return pose ? QVector3D(pose->m_angleX, pose->m_angleY, item->rotation()) : QVector3D(0, 0, item->rotation());
}

void Pose::applyTo(QMatrix4x4 *matrix) const
{
    const auto *item = static_cast<const QQuickItem *>(parent());
    const QPointF centre = item->transformOriginPoint();
    matrix->translate(centre.x(), centre.y());
    matrix->projectedRotate(m_angleX, 1, 0, 0);
    matrix->projectedRotate(m_angleY, 0, 1, 0);
    matrix->scale(m_scaleX, m_scaleY);
    matrix->translate(-centre.x(), -centre.y());
}

#include "moc_Pose.cpp"
