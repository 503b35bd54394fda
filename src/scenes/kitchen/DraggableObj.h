#pragma once
#include "KitchenItem.h"

// Food and goods that a finger can take from their place and let go elsewhere.
class DraggableObj : public KitchenItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString picture READ Picture NOTIFY looksChanged)
    Q_PROPERTY(bool sauced READ IsSauced NOTIFY looksChanged)
    Q_PROPERTY(bool held READ IsHeld NOTIFY heldChanged)
    Q_PROPERTY(qreal tilt READ Tilt NOTIFY tiltChanged)

public:
    using KitchenItem::KitchenItem;

    virtual bool CanDrag() const { return false; }
    virtual KitchenTouch::Drop LetGo(const KitchenTouch::Target &target);

    void Hold();
    void Follow(QVector2D finger);
    void EndHold(KitchenTouch::Drop result);
    void ResetPos(); // springs back to where it rests
    void RestAt(QVector2D place, qreal layer); // z of its kind; what stands further down is in front

    bool IsHeld() const { return pickLayer == HeldLayer; }
    QString Picture() const { return m_picture; }
    bool IsSauced() const { return m_sauced; }
    qreal Tilt() const { return m_tilt; }

signals:
    void looksChanged();
    void heldChanged();
    void tiltChanged();
    void landed(); // back in its place, or newly there

protected:
    void ShowAs(const QString &picture, bool sauced); // a missing picture leaves the one before
    void onUpdate(double seconds) override;

private:
    QString m_picture;
    QVector2D m_startPos;
    qreal m_restingZ = 0;
    qreal m_lastX = 0;
    qreal m_tilt = 0;
    bool m_sauced = false;
};
