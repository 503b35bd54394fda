#pragma once
#include <functional>

// Three reels for a ticket and some coins. What they pay grows with the shop; those in the town pay the same to all.
namespace SlotMachine
{
enum Place { AtEvents, InTown };
inline constexpr int stake = 100; // coins
int PrizeFor(int matches, Place place = AtEvents);
int TicketPrice(); // diamonds
void BuyTicket();
void Play(std::function<void()> turn); // once ticket and stake are paid
void Begin(); // the reels turn: until then who leaves the game gets back what was paid
void ReturnStake(); // to who did
int Pay(int matches, Place place = AtEvents); // the prize
void PayAgain(int prize, Place place = AtEvents); // for an advert
} // namespace SlotMachine
