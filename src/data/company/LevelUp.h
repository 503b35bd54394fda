#pragma once
#include <vector>

struct PBViewShop;

// A new level of a shop brings recipes: the player learns one for free and the others for an advert each.
namespace LevelUp
{
// Raises the shop by one level at most. True: there is a new level to show, or its free recipe is still to be chosen.
bool Reach(PBViewShop &shop);
std::vector<int> RecipesOnOffer(const PBViewShop &shop); // dishes, of the newest level first
void Learn(PBViewShop &shop, int dish);
bool IsReputationFull(const PBViewShop &shop); // it has reached the last level
} // namespace LevelUp
