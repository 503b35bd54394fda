#include "Opening.h"
#include "data/Texts.h"
#include "data/user/goals/Unlocks.h"
#include "shell/Game.h"
#include <algorithm>

QVariantMap Opening::Of(int function, const char *title)
{
    const int needed = std::max(1, UserUnlocks::LevelOf(function));
    const int now = Game::User<UserUnlocks>()->GetCafeLevel4FunctionalityOpen();
    const QStringList levels{QString::number(now), QString::number(needed)};
    return {{"title", Texts::Get(title)},
            {"text", Texts::Get("sys_hint_functionUnlock4Level", {levels.back()})},
            {"counted", Texts::Get("tasks_progress", levels)},
            {"share", double(now) / needed}};
}
