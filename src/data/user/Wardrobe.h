#pragma once
#include "design/configs/BodyPartParam.h"
#include <vector>

struct BagItemConfig;

// Clothes of the bag that the player can wear. Parts are those of rolePartsNew::EBodyPart.
namespace Wardrobe
{
std::vector<const BagItemConfig *> Pieces(int part); // made for the player's figure
bool IsWorn(const BagItemConfig *piece, int part); // null: nothing at that place
void PutOn(rolePartsNew::BodyPartParam &look, const BagItemConfig *piece, int part);
void Wear(const BagItemConfig *piece, int part); // null: takes off
void KeepWhatIsWorn(); // puts it into the bag, if it isn't there: else it could be taken off only once
} // namespace Wardrobe
