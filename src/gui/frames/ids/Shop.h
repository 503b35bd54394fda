#pragma once

// Numbers of the screens for a shop and its kitchen.
namespace GUIFrameID
{
inline constexpr int KitchenItemUpgradeFrame = 33;
inline constexpr int ShopBrowserFrame = 36;
inline constexpr int ShopKitchenFrame = 37;
inline constexpr int ShopReportFrame = 38;
inline constexpr int ShopHistoryFrame = 39;
inline constexpr int ShopChangePriceFrame = 42;
inline constexpr int CommonStaticsFrame = 48;
inline constexpr int ShopCreateItemFrame = 49;
inline constexpr int UpragdeObjFrame = 61;
inline constexpr int CafeStarResultFrame = 62;
inline constexpr int MonthReportFrame = 63;
inline constexpr int CheckShopFrame = 93;
inline constexpr int ShopKitchenFrame40003 = 301;
inline constexpr int ShopKitchenFrame40001 = 302;
inline constexpr int ShopKitchenFrame40004 = 303;
inline constexpr int ShopKitchenFrame40005 = 304;
inline constexpr int ShopStorageFrame = 411;
inline constexpr int ShopInfoFrame = 412;
inline constexpr int ShopEmployeeFrame = 413;
inline constexpr int ShopMenuFrame = 414;
inline constexpr int CafeUpgradeFrame = 416;
} // namespace GUIFrameID
