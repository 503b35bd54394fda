#pragma once
#include "scenes/kitchen/KitchenItem.h"

class Container;

// A place for a finished dish.
class ContainerComp : public KitchenItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString picture MEMBER m_picture NOTIFY looksChanged)

public:
    using KitchenItem::KitchenItem;
    void Initialize(Container &container);
    void Forget() override { m_owner = nullptr; }
    bool Invites(const KitchenItem &held) const override;
    void Describe(KitchenTouch::Target &target) const override { target.container = m_owner; }

signals:
    void looksChanged();

private:
    Container *m_owner = nullptr;
    QString m_picture;
};

class TrashBinComp : public KitchenItem
{
    Q_OBJECT
    QML_ELEMENT

public:
    using KitchenItem::KitchenItem;
    bool Invites(const KitchenItem &) const override { return true; }
    void Describe(KitchenTouch::Target &target) const override { target.bTrashBin = true; }
};
