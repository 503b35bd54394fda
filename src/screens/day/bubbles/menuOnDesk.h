#pragma once
#include "scenes/kitchen/KitchenItem.h"

// The menu that stands on the counter: a tap opens the day's price list.
class menuOnDesk : public KitchenItem
{
    Q_OBJECT
    QML_NAMED_ELEMENT(MenuOnDesk)

public:
    using KitchenItem::KitchenItem;
    void Tap(QVector2D) override;
};
