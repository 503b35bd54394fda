#pragma once
#include <QString>

// Small values that belong to the device, not to a save slot. An unset int is 0, an unset text is empty.
namespace Settings
{
int integer(const QString &name);
QString text(const QString &name);
bool has(const QString &name);
void set(const QString &name, int value);
void set(const QString &name, const QString &value);
void remove(const QString &name);
} // namespace Settings
