#pragma once
#include "engine/Event.h"

// What changes of the player's data tell the screens. Subscribe while a screen is open.
namespace PlayerEvents
{
inline Event<> resources; // coins, diamonds or stamina: the resource bar counts to them
inline Event<> tasks; // the progress of a daily task
inline Event<> bagNews; // something in the bag is new
inline Event<> shopView; // staff came or went: the home scene draws the shop anew
inline Event<> newDay; // the offers of the day were decided
} // namespace PlayerEvents
