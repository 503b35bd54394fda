#include "DecorationPage.h"
#include "data/DataSysUser.h"
#include "design/GameDesignHolder.h"
#include "gui/UIFormat.h"
#include "shell/Game.h"
#include <algorithm>

void DecorationPage::Refresh()
{
    constexpr int roomCount = 5;
    const DataSysUser &user = *Game::User();
    rooms.clear();
    for (int room = 0; room < roomCount; ++room) {
        const int pieces = int(Game::GDHolder()->GetRoomDecoList(room).size());
        const int owned = user.GetRoomDecoProgress(room) + (room == 0); // the living room begins with one
        rooms.append(QVariantMap{
            {"name", UIUtil::GetRoomName(room)},
            {"owned", std::clamp(owned, 0, pieces)},
            {"pieces", pieces},
            {"open", user.IsRoomUnlocked(room)},
        });
    }
    emit changed();
}

void DecorationPage::UpdateStamina()
{
    const QString &now = Game::User()->SteminaRecoverString();
    if (std::exchange(steminaRecoveryTime, now) != now)
        emit staminaChanged();
}
