#pragma once
#include "Date.h"
#include <QString>

namespace Sandbox
{
// The text of that key about a date: {0} is its year, {1} its month, {2} its day and {3} the month's name.
QString Written(const QString &key, const Date &date);

// A day's plan is named alike in every language, "10105" on the 5th of January in year 1, and written as the player
// reads it.
QString DayKey(const Date &date);
QString WrittenDay(const QString &dayKey);
} // namespace Sandbox
