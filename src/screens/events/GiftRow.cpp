#include "GiftRow.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

RewardRow GiftRow(const Rewards::Gift &gift)
{
    if (gift.coins > 0)
        return {.icon = "Atlas/Common/coin", .count = gift.coins};
    if (gift.diamonds > 0)
        return {.icon = "Atlas/Common/icon_magic", .count = gift.diamonds};
    const BagItemConfig *item = gift.items.empty() ? nullptr : Game::GDHolder()->GetBagItemConfig(gift.items[0].id);
    if (!item)
        return {};
    return {.icon = item->Picture(), .name = item->Name(), .count = gift.items[0].count > 1 ? gift.items[0].count : 0};
}
