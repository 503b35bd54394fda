#pragma once
#include <cstdint>

// The generator that draws the goals of a day: the same seed always gives the same numbers.
class BattleRandom
{
public:
    int ResetRandomSeed(); // from the clock
    void SetRandomSeed(int value) { seed = value; }
    int GetRandomSeed() const { return seed; }

    float Random(); // 0 included, 1 not
    float Random(float max) { return Random() * max; }
    float Random(float min, float max) { return (max - min) * Random() + min; }
    int RandomInt(int max) { return int(Random() * float(max)); }
    int RandomInt(int min, int max) { return min + int(Random() * float(max - min)); } // max not included
    bool RandomBoolean(float possibility = 0.5f) { return Random() < possibility; }

private:
    int32_t seed = 0;
};
