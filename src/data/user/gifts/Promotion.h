#pragma once

// Today's treat: one gift for a watched advert, drawn from the tickets that the player holds.
namespace Promotion
{
enum Kind { None, Coins, ShopBuff = 11 }; // above 1000: a bag item

struct Offer {
    int kind = None;
    int count = 0;
};
inline Offer offer;
inline bool isDeclined = false; // until tomorrow

constexpr int buffDays = 5;

void Choose(); // anew
void Take(); // and chooses the next one
} // namespace Promotion
