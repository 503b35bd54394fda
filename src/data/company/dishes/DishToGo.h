#pragma once

struct DishConfig;
struct PBViewShop;

// A portion for the bag, made of what a shop has in stock.
namespace DishToGo
{
constexpr int plenty = 99;
int PortionsLeft(const PBViewShop &shop, const DishConfig &dish); // at most plenty
bool Make(PBViewShop &shop, int dish); // says what it made, or what is missing
} // namespace DishToGo
