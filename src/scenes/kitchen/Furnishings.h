#pragma once
#include "kitchen/SceneSlot.h"

class Ingredient;
class LevelInfo;
class QQuickItem;
struct PBViewShop;

// What fills a kitchen that has room left: things on the shelf where an appliance will stand one day, and lids on the
// compartments of the ingredients' trays without goods.
namespace Furnishings
{
void Put(QQuickItem &background, LevelInfo &kitchen, const PBViewShop &shop);

// Where a station is shown: alone in its compartment it stands in the middle, and in the upper row it is larger.
SceneSlot SeatOf(const Ingredient &station, LevelInfo &kitchen);
} // namespace Furnishings
