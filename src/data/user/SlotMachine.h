#pragma once
#include <functional>

// Three reels for a ticket and some coins. What they pay grows with the shop.
namespace SlotMachine
{
inline constexpr int stake = 100; // coins
int PrizeFor(int matches);
void BuyTicket();
void Play(std::function<void()> turn); // once ticket and stake are paid
int Pay(int matches); // the prize
void PayAgain(int prize); // for an advert
} // namespace SlotMachine
