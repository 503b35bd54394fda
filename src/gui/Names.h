#pragma once
#include <QString>

// Names that players give, as long as their signs have room.
namespace Names
{
// `characters`: of Chinese. An alphabet's letters are narrow: fourteen fit everywhere.
int RoomFor(const QString &name, int characters);
// Says so when a name is longer.
bool IsTooLong(const QString &name, int characters);
// Nothing of it can be seen.
bool IsBlank(const QString &name);
// What fits of it, with a word when something doesn't. `taken`: letters that stand on the same sign.
QString Shortened(const QString &typed, int characters, int taken);
// False where the device has no letter for one of its signs, and would show an empty box.
bool CanBeDrawn(const QString &name);
// Nobody and nothing may be called so.
bool IsRefused(const QString &name);
} // namespace Names
