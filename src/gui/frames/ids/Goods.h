#pragma once

// Numbers of the screens for dishes, foods, the bag and the market.
namespace GUIFrameID
{
inline constexpr int PreviewBeforeBuyFrame = 46;
inline constexpr int MarketFrame = 50;
inline constexpr int ShopCheckDishDetail = 53;
inline constexpr int PediaFrame = 56;
inline constexpr int ShopCheckSkillDetail = 57;
inline constexpr int FoodTravel = 58;
inline constexpr int BuyItemFrame = 60;
inline constexpr int BargainFrame = 90;
inline constexpr int CheckFoodFrame = 94;
inline constexpr int LearnedDishesFrame = 401;
inline constexpr int BagFrame = 402;
inline constexpr int BagItemDetailFrame = 417;
} // namespace GUIFrameID
