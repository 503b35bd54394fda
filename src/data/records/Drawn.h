#pragma once
#include "engine/files/Fields.h"

// What chance has given to one day of the game: it stands until that day is over, also for who starts the game anew.
struct DrawnForDay {
    int day = 0; // as World::GetDateTimeNumber has it
    int id = 0; // 0: nothing
    int count = 0;
    FIELDS(day, id, count)
};
