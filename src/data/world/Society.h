#pragma once
#include "data/world/RandomND.h"
#include <vector>

namespace Sandbox
{
class World;
struct Character;

// The life of the town's people from day to day, in the world of the running game.
class Society
{
public:
    explicit Society(World &world)
        : world(world)
    {
    }

    Character &Settle(int city, int block, int sex = -1); // somebody new, at home there
    void UpdateCharacters(); // after each day that has passed

private:
    void Begin(Character &one);
    void GoOut(Character &one);
    void UpdateStatus(Character &one);
    void VisitInjured(Character &one);
    void JudgeDate(Character &one);
    void Meet();
    void BringAlong(const Character &one, const std::vector<int> &people);
    bool IsPlayerFriendOrLover(const Character &one) const;

    World &world;
    RandomND normal;
    int playerFriendTravelPossibility = 20;
    int playerFriendTravelTimesThisMonth = 0;
};
} // namespace Sandbox
