#include "UnlockNotices.h"
#include "design/GameDesignHolder.h"
#include "gui/UIToasts.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"

UnlockConfig UnlockNotices::Dish(int dishId)
{
    UnlockConfig notice;
    notice.type = UnlockType::dish;
    notice.functionId = dishId;
    if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(dishId))
        notice.name = dish->Name();
    return notice;
}

UnlockConfig UnlockNotices::Item(int itemId, int count)
{
    UnlockConfig notice;
    notice.type = UnlockType::item;
    notice.functionId = itemId;
    notice.level = count;
    if (const BagItemConfig *item = Game::GDHolder()->GetBagItemConfig(itemId))
        notice.name = item->Name();
    return notice;
}

void UnlockNotices::Open()
{
    auto *frames = Game::GUIFrameMgr();
    if (!frames || !frames->IsRegister(GUIFrameID::MainUIFrame))
        return;
    if (frames->IsRegister(GUIFrameID::UnlockNotification))
        return frames->Active(GUIFrameID::UnlockNotification);
    for (const UnlockConfig &notice : std::exchange(list, {}))
        UIUtil::ShowCompeleteToast(notice.level > 1 ? QStringLiteral("%1 ×%2").arg(notice.name).arg(notice.level)
                                                    : notice.name);
}
