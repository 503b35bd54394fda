#include "DecorationPage.h"
#include "data/DataSysUser.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "shell/Game.h"
#include <algorithm>

int DecorationPage::PiecesOwned(int room)
{
    const int pieces = int(Game::GDHolder()->GetRoomDecoList(room).size());
    const int owned = Game::User()->GetRoomDecoProgress(room) + (room == 0); // the living room begins with one
    return std::clamp(owned, 0, pieces);
}

void DecorationPage::Refresh()
{
    constexpr int roomCount = 5;
    rooms.clear();
    for (int room = 0; room < roomCount; ++room)
        rooms.append(QVariantMap{
            {"name", UIUtil::GetRoomName(room)},
            {"owned", PiecesOwned(room)},
            {"pieces", int(Game::GDHolder()->GetRoomDecoList(room).size())},
            {"open", Game::User()->IsRoomUnlocked(room)},
        });
    emit changed();
}

void DecorationPage::UpdateStamina()
{
    const QString &now = Game::User()->SteminaRecoverString();
    if (std::exchange(steminaRecoveryTime, now) != now)
        emit staminaChanged();
}
