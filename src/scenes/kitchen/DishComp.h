#pragma once
#include "DraggableObj.h"
#include <memory>

class Dish;

// A finished dish, on the counter or where its appliance has put it.
class DishComp : public DraggableObj
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool hot READ IsHot NOTIFY looksChanged)

public:
    using DraggableObj::DraggableObj;
    void Initialize(const std::shared_ptr<Dish> &dish);
    void Forget() override;
    bool CanDrag() const override;
    KitchenTouch::Drop LetGo(const KitchenTouch::Target &target) override;

    const std::shared_ptr<Dish> &Owner() const { return m_owner; }
    bool IsHot() const { return m_hot; }

private:
    std::shared_ptr<Dish> m_owner;
    bool m_hot = false;
};
