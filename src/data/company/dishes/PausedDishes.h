#pragma once

struct PBViewShop;

// Dishes that the kitchen could make and that aren't sold for now. The player is told what came of it.
namespace PausedDishes
{
void Toggle(PBViewShop &shop, int dish); // pauses it, or sells it again; a few must always be sold
void SellAll(PBViewShop &shop);
} // namespace PausedDishes
