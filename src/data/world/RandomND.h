#pragma once
#include <random>

namespace Sandbox
{
// Numbers that cluster around the middle of their range. Seeded by the shared source of chance.
class RandomND
{
public:
    RandomND();
    float Next(); // around 0.5, with a deviation of a twelfth; not clamped
    int Range(int min, int max);

private:
    bool iset = false; // a second value of the last pair waits
    float gset = 0;
    std::mt19937 r1, r2;
};
} // namespace Sandbox
