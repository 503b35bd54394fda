#pragma once
#include "Date.h"
#include <QString>

namespace Sandbox
{
// The text of that key about a date: {0} is its year, {1} its month, {2} its day and {3} the month's name.
QString Written(const QString &key, const Date &date);
} // namespace Sandbox
