#pragma once
#include <vector>

struct PBViewShop;

// A new level of a shop brings recipes: the player learns one for free and the others for an advert each.
namespace LevelUp
{
// At most one level. True: there is a new level or a free recipe to show, also after the game was closed before the
// player had chosen one.
bool Reach(PBViewShop &shop);
std::vector<int> RecipesOnOffer(const PBViewShop &shop); // dishes, of the newest level first
void Learn(PBViewShop &shop, int dish);
} // namespace LevelUp
