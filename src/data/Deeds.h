#pragma once
#include "engine/Event.h"
#include <QString>

// What the player did or met. Rules report it and know no lessons; lessons, tasks and hints listen.
enum class Deed {
    DayBegan, // the kind of day
    HalfMadeReady, // the ingredient
    DishDone, // the dish
    FoodBurnt, // the dish or ingredient
    OrderTold, // the guest's order stands in the bubble
    GuestWaits, // somebody has waited a second for an order
    TakeOutWaits,
    ComboShown,
    QuirkShown, // the guest's behaviour
    ThingUsed, // a kitchen object, by its record's id
    ApplianceBought, // the appliance
    ApplianceUpgraded,
    IngredientBought,
    IngredientPlaced,
    DishOffered, // a dish came onto the menu
    Hired, // the person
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
} // namespace Lessons
