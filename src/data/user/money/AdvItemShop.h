#pragma once
#include <vector>

// Things that are earned by watching adverts. Each row counts its own; with the last one the thing is there, and the
// count begins anew.
namespace AdvItemShop
{
enum Category { Contracts = 1, Treats, RecipeBooks };

struct AdvShopItemCfg {
    int id = 0; // the player's record counts by it
    int itemId = 0; // of the bag
    Category category = Contracts;
    int totalAdvTimes = 0;
};

std::vector<AdvShopItemCfg> Items(); // with the recipes that the player could cook now
void OnAdvDone(const AdvShopItemCfg &row); // one more was watched
} // namespace AdvItemShop
