#pragma once
#include "engine/Event.h"
#include <QString>

// What the player did or met. Rules report it and know no lessons; lessons, tasks and hints listen.
enum class Deed {
    DayBegan, // the kind of day
    TrainingEnded,
    HalfMadeReady, // the ingredient
    DishDone, // the dish
    FoodPassedOn, // from this appliance to the next
    FoodBurnt, // on this appliance
    GuestWaits, // told again as long as somebody does
    TakeOutWaits,
    GuestServed, // with all that was ordered
    TakeOutServed,
    ComboShown,
    QuirkShown, // the guest's behaviour
    ApplianceBought, // the appliance
    ApplianceUpgraded,
    KitchenLeft, // the screen in which it is furnished
    ShelfUnlocked, // of a storeroom
    ShopPagesLeft,
    Hired, // the person
    IngredientBought, // the ingredient
    HelpOpened,
    PosterTouched,
};

namespace Deeds
{
inline Event<Deed, int> happened;
inline Event<const QString &> used; // a kitchen object by the name of its scene item
} // namespace Deeds

inline void happened(Deed deed, int id = 0)
{
    Deeds::happened(deed, id);
}

// What rules may ask of the lessons: guests are patient and days begin gently while one runs.
namespace Lessons
{
inline bool wanted = true; // the player's choice
inline bool running = false;
inline bool fromHelp = false; // the running one was asked for in a help list
inline bool dialogueTakesTaps = false; // its talk takes every tap
inline QString onlyTouchable; // the one thing of the kitchen that may be touched; empty: all may
inline bool needsBookStore = false; // the one that runs needs certain books there
inline Event<int> asked; // the player wants to see this one again
inline Event<int> hintsAsked; // or a round of hints
} // namespace Lessons
