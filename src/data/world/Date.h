#pragma once
#include "engine/files/Fields.h"

namespace Sandbox
{
// A date of the game's own calendar.
struct Date {
    int year = 0;
    int month = 0;
    int day = 0;
    FIELDS(year, month, day)

    bool operator==(const Date &) const = default;
    static int DaysOf2Dates(Date d1, Date d2); // days from d2 to d1
};
} // namespace Sandbox
