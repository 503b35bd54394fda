#pragma once
#include "engine/Listen.h"
#include <QQuickItem>

// A layout that shows something of the running day. Whoever stands for that thing in the scene makes it, at the place
// where it belongs, and hands it the model; from then on it listens to the model's events and reads it in its updates.
//
//     UI/BubbleTea        Customer      its item's middle lies on the guest's chest: some 290 wide, 190 high
//     UI/BubbleTeaDialog  Customer      the middle of its lower edge lies above the head
//     UI/BubbleTakeOut    Customer      as BubbleTea, below the take-out screen: 180 wide
//     UI/Progress         Equipment     shown while something cooks; also over a station that waits for a delivery
//     UI/IngredientCount  Ingredient    its upper edge is that of the station, its name below the goods
template <class Model> struct DayView {
    virtual ~DayView() = default;
    virtual void Show(Model *model) = 0; // null: it is about to go
};

template <class Model> void showIn(QQuickItem *layout, Model *model)
{
    if (auto *view = dynamic_cast<DayView<Model> *>(layout))
        view->Show(model);
}
