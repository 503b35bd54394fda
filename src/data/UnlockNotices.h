#pragma once
#include "design/ItemConfigs.h"
#include <vector>

// What the notice of new things shows when it opens; it empties the list when it closes.
namespace UnlockNotices
{
inline std::vector<UnlockConfig> list;
inline std::vector<UnlockConfig> cafeUpgrade; // for the screen of a cafe's level-up

UnlockConfig Dish(int dishId);
UnlockConfig Item(int itemId, int count);
void Open();
} // namespace UnlockNotices
