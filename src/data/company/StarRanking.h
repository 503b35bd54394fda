#pragma once
#include <QString>
#include <vector>

struct PBViewShop;

// The stars of the player's shops beside those of the rivals, once a month.
namespace StarRanking
{
std::vector<const PBViewShop *> All(); // the best first
int Points(const PBViewShop &cafe); // of last month
QString DaysPlayed(const PBViewShop &shop); // this month, and whether its stars are the ones that can change
bool IsJudged(const PBViewShop &shop); // at the end of this month: the others keep their stars
// Says how many points one star more takes, in the first text, or all five, in the second; and what keeps fewer.
QString Estimate(const PBViewShop &shop, const char *next, const char *all);
int Change(const PBViewShop &cafe); // in stars since the month before; rivals stay where they are

// The scripts of what is said to it.
int Talk();
int TalkOfRecord(); // 0: there were as many stars before
bool IsWaiting(); // to be shown: until the month ends with it
bool EndMonth(); // the month's counters begin anew; true: never had the player so many stars
} // namespace StarRanking
