#pragma once
#include "engine/Event.h"

struct UnlockConfig;

// What changes of the player's data tell the screens. Subscribe while a screen is open.
namespace PlayerEvents
{
inline Event<> resources; // coins, diamonds or stamina: the resource bar counts to them
inline Event<> tasks; // the progress of a daily task
inline Event<> bagNews; // an item is new in the bag
inline Event<> shopView; // staff came or went: the home scene draws the shop anew
inline Event<> cookTraining; // a training has ended: show its result
inline Event<> newDay; // the day's promotions were decided

// Things to show one after the other in the notice of unlocks and rewards.
inline Event<const std::vector<UnlockConfig> &> unlocks;
// What the screen of a shop's level-up lists.
inline Event<const std::vector<UnlockConfig> &> levelUpUnlocks;
} // namespace PlayerEvents
