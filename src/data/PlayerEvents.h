#pragma once
#include "engine/Event.h"

// What changes of the player's data tell the screens. Subscribe while a screen is open.
namespace PlayerEvents
{
inline Event<> resources; // coins, diamonds or stamina: the resource bar counts to them
inline Event<> reward; // a gain is confirmed: play the effect that waits for it
inline Event<> tasks; // the progress of a daily task
inline Event<> bagNews; // something in the bag is new
inline Event<> news; // anything else that red dots count: mail, dishes, foods, rewards that wait
inline Event<> shop; // name, level, stars or reputation of a shop
inline Event<> shopView; // staff came or went: the home scene draws the shop anew
inline Event<> cookTraining; // one has ended: show its result
inline Event<> menu; // a shop's menu was made anew
inline Event<int> reputation; // a shop's grew by so much: a running business day counts it
inline Event<> newDay; // the offers of the day were decided
} // namespace PlayerEvents
