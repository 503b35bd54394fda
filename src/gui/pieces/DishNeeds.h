#pragma once
#include <QVariantList>

struct PBViewShop;

namespace DishNeeds
{
// The appliances and ingredients that a dish takes, as ItemRows. With a shop, missing ones come first, marked "!".
QVariantList Of(int dish, const PBViewShop *shop);
} // namespace DishNeeds
