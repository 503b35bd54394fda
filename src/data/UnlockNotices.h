#pragma once
#include "design/configs/ItemConfigs.h"
#include <deque>
#include <vector>

struct PeopleConfig;
struct ShopConfig;

// Notices that the player has something new. Rewards::Give shows them by itself.
namespace UnlockNotices
{
using Rows = std::vector<UnlockConfig>;

inline std::deque<Rows> waiting; // each is a notice of its own, one after the other

UnlockConfig Dish(int dishId);
UnlockConfig Item(int itemId, int count);
UnlockConfig Person(const PeopleConfig &person);
UnlockConfig Shop(const ShopConfig &kind); // can be opened now
void Show(Rows rows); // now, or after the one on the screen
} // namespace UnlockNotices
