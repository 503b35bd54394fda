#pragma once

// Numbers of the screens for settings, news, ranks and purchases.
namespace GUIFrameID
{
inline constexpr int RankFrame = 8;
inline constexpr int SettingsUIFrame = 10;
inline constexpr int AdvItemShopFrame = 99;
inline constexpr int QueryFrame = 102;
inline constexpr int IAPShopFrame = 104;
inline constexpr int MailFrame = 403;
inline constexpr int NewsFrame = 424;
} // namespace GUIFrameID
