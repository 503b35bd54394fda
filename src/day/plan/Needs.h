#pragma once
#include "design/configs/KitchenConfigs.h"
#include "design/configs/ShopFittings.h"
#include <map>
#include <vector>

// What a kitchen needs for the dishes that are ordered.
namespace Needs
{
using Orders = std::map<int, int>; // dish -> how many
using Part = int DishConfig::ProductionStep::*; // its ingredient, or its appliance

// How often one takes an ingredient, or starts an appliance. What a maker makes in one go is enough for several dishes.
int Of(const Orders &orders, Part part, int id, const std::vector<PBViewShopEquipment> &appliances);
} // namespace Needs
