#pragma once
#include "design/configs/ItemConfigs.h"
#include <vector>

// The one way to give the player something: into the record, onto the notice, flying to its counter, saved.
//
//     Rewards::Give({.items = {{117001}, {112037, 3}}, .coins = 50, .from = Rewards::SignIn});
namespace Rewards
{
enum Source { Other, Achievement, DailyTask, MainTask, SignIn, Lottery, SlotMachine, Advert, Purchased, Exchange };

struct Item {
    int id = 0;
    int count = 1;
};

struct Gift {
    std::vector<Item> items = {}; // for the bag
    int coins = 0;
    int diamonds = 0;
    int stamina = 0; // also beyond the usual most
    std::vector<int> dishes = {}; // recipes; those that are known already are left out
    std::vector<int> people = {}; // who joins the company; those who are there already stay as they are
    std::vector<UnlockConfig> lines = {}; // of the notice, for what isn't given here
    Source from = Other;
    bool isQuiet = false; // the asker says itself what was given

    static Gift Of(int rewardType, int rewardCount); // as the tables of tasks and achievements name it
};

void Give(const Gift &gift);
} // namespace Rewards
