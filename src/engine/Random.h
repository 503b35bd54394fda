#pragma once
#include <cstdint>
#include <utility>

// The one shared source of chance. The order of draws is part of a day's result.
namespace Random
{
void seed(int value);
int draw(int a, int b); // a included, b not; a when they are equal; a larger first bound still works
float drawFloat(float a, float b); // both ends included
bool dice(int percent);

template <class List> void shuffle(List &list)
{
    for (int i = int(list.size()) - 1; i > 0; --i)
        std::swap(list[i], list[draw(0, i + 1)]);
}
} // namespace Random
