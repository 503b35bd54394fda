#pragma once
struct DrawnForDay;

// Today's treat: one gift for a watched advert, drawn from the tickets that the player holds.
namespace Promotion
{
enum Kind { None, Coins, ShopBuff = 11 }; // above 1000: a bag item
const DrawnForDay &Offer(); // its id is a kind

constexpr int buffDays = 5;

void Choose(); // once a day, and anew when it would give nothing by now
void Take(); // and chooses the next one
} // namespace Promotion
