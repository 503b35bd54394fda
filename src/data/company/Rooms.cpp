#include "data/DataSysUser.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

namespace
{
constexpr int roomCount = 5;

int decorationsOfRooms(int count) // of the first rooms together
{
    int sum = 0;
    for (int room = 0; room < count; ++room)
        sum += int(Game::GDHolder()->GetRoomDecoList(room).size());
    return sum;
}
} // namespace

int DataSysUser::GetNextDecoRoom() const
{
    for (int room = 0; room < roomCount; ++room)
        if (viewUser->currentRoomDecoIdx < decorationsOfRooms(room + 1) - 1)
            return room;
    return -1;
}

bool DataSysUser::IsRoomUnlocked(int room) const
{
    const int next = GetNextDecoRoom();
    return next == -1 || next >= room;
}

int DataSysUser::GetRoomDecoProgress(int room) const
{
    const int done = viewUser->currentRoomDecoIdx;
    if (room == 0)
        return done;
    return done + 1 - (room > 0 && room < roomCount ? decorationsOfRooms(room) : 0);
}
