#pragma once
#include "engine/files/Fields.h"
#include <map>
#include <vector>

// What the business day that has just ended tells the daily update. The day fills it; the update clears it.
struct PlayedDay {
    std::map<int, int> proficiencyBefore; // of all learned dishes
    std::vector<int> dishes; // that were made
    FIELDS(proficiencyBefore, dishes)
};
