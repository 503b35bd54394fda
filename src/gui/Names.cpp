#include "Names.h"
#include "UIUtil.h"
#include "data/Texts.h"
#include <algorithm>

namespace
{
constexpr int letters = 14;
constexpr char16_t firstWide = 0x1100; // scripts whose signs are as wide as high

void sayRoom(int room)
{
    UIUtil::ShowToast(Texts::Get("sys_hint_tooManyLetters", {QString::number(room)}));
}
} // namespace

int Names::RoomFor(const QString &name, int characters)
{
    const bool hasWide = std::any_of(name.begin(), name.end(), [](QChar sign) { return sign.unicode() >= firstWide; });
    return hasWide ? characters : letters;
}

bool Names::IsTooLong(const QString &name, int characters)
{
    const int room = RoomFor(name, characters);
    if (name.size() <= room)
        return false;
    sayRoom(room);
    return true;
}

QString Names::Shortened(const QString &typed, int characters, int taken)
{
    int room = RoomFor(typed, characters);
    if (room == letters)
        room = std::max(0, room - taken);
    if (typed.size() <= room)
        return typed;
    sayRoom(room);
    const bool splitsSign = room > 0 && typed[room - 1].isHighSurrogate();
    return typed.left(splitsSign ? room - 1 : room);
}
