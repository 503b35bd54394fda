#pragma once
#include "engine/Random.h"

// A random entry of the pool. An empty pool makes no draw: the results of a seed depend on the number of draws.
template <class List> auto pick(const List &pool) -> typename List::value_type
{
    return pool.empty() ? typename List::value_type{} : pool[Random::draw(0, int(pool.size()))];
}
