#pragma once
#include "Rewards.h"

// A gift for each real day in a row, in weeks of seven. The count of days in a row is the player's signInDays.
namespace SignIn
{
Rewards::Gift GiftOf(int day);
bool IsTaken(int day);
bool IsAvailable(); // today's
void Take(int times = 1); // today's; an advert makes it two
} // namespace SignIn
