#pragma once
#include "data/user/money/Rewards.h"

// The wheel of fortune: eight places, one free turn a day and a few for adverts.
namespace Lottery
{
inline constexpr int places = 8;
Rewards::Gift PrizeAt(int place); // 0 is the best
bool IsFree();
bool IsOverForToday();
int Draw(); // the place that wins; who has waited long for the best one gets nearer to it with each turn
// Counts the turn and keeps what it has won. Whoever leaves the game before the wheel stands gets it all the same.
void Spin(int place);
void GivePrize(); // what was kept, if anything
} // namespace Lottery
