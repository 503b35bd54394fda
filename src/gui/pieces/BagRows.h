#pragma once
#include "Rows.h"

struct BagItemConfig;
namespace Rewards
{
struct Gift;
}

// The player's things as tiles, with what they are good for at a long press.
namespace BagRows
{
ItemRow Held(const BagItemConfig &item,
             int count); // marked when a book can be studied now, or it is the favourite food
ItemRow Found(const BagItemConfig &food); // "???" until the player has brought it home once
ItemRow Described(const BagItemConfig &item); // before one has it: described in its note, and its use as tip
RewardRow Reward(const Rewards::Gift &gift); // its first part
QString About(const BagItemConfig &item);
QString NeededFor(const BagItemConfig &book); // the cooking scores, red or blue; empty when all can read it
QString CityOf(const BagItemConfig &food);
QString SecondsOf(const BagItemConfig &food); // that it adds to a day: "10+5" for the player's favourite
QString EffectOf(const BagItemConfig &food); // the same as a sentence
// Foods by where they come from, the player's favourite in front.
QVariantList Regions(bool marksNews); // as CategoryRows
QVariantList FoodsOf(int region);
} // namespace BagRows
