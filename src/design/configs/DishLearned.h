#pragma once
#include "engine/files/Fields.h"

namespace Sandbox
{
// A dish that somebody can cook.
struct DishLearned {
    int dishId = 0;
    int proficiency = 0;
    bool bNew = false; // not yet seen in the list of learned dishes
    bool bSealed = false;
    FIELDS(dishId, proficiency, bNew, bSealed)
};
} // namespace Sandbox
