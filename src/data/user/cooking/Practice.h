#pragma once

struct BagItemConfig;
struct DishConfig;
struct PBViewShop;

// How the player gets better at one dish: with books, and in a kitchen that holds only what this dish takes.
namespace Practice
{
const BagItemConfig *BookFor(const DishConfig &dish); // null: nobody wrote one
int MostBooks(const DishConfig &dish, const BagItemConfig &book); // held, and not beyond mastery; 0: none
bool Read(const DishConfig &dish, const BagItemConfig &book, int count); // false: the bag has fewer

PBViewShop &Kitchen(const DishConfig &dish); // of no company; until the next one is asked for
} // namespace Practice
