#pragma once
#include "Rewards.h"
#include "design/GameDesignHolder.h"

// What diamonds and watched adverts are good for besides goods: coins, stamina and boxes full of surprises.
namespace Bank
{
enum Category { coins = 1, stamina = 3 }; // of what is exchanged

int GiftBoxPrice(); // in diamonds
bool Exchange(const GameDesignHolder::mana2Item &row); // false: refused, and the player knows why
bool BuyGiftBox();
void OpenAdvertGiftBox(); // one less for today
} // namespace Bank
