#pragma once
#include "engine/Random.h"

// One of the pool; an empty one draws nothing, as the number of draws is part of what follows from a seed.
template <class List> auto pick(const List &pool) -> typename List::value_type
{
    return pool.empty() ? typename List::value_type{} : pool[Random::draw(0, int(pool.size()))];
}
