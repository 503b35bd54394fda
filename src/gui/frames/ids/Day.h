#pragma once

// Numbers of the screens for a business day, before, during and after.
namespace GUIFrameID
{
inline constexpr int BattleUIFrame = 6;
inline constexpr int BattleResultFrame = 7;
inline constexpr int InstanceBrowserFrame = 29;
inline constexpr int InstanceEntranceFrame = 31;
inline constexpr int InstanceKitchenFrame = 32;
inline constexpr int ShopInstanceDetailFrame = 41;
inline constexpr int ChallengeFrame = 55;
inline constexpr int InstanceDetail = 59;
inline constexpr int DayOfferFrame = 426;
} // namespace GUIFrameID
