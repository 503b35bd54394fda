#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/UnlockNotices.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "shell/Game.h"
#include <algorithm>

void DataSysUser::AddBagItem(int type, int count)
{
    const BagItemConfig *item = Game::GDHolder()->GetBagItemConfig(type);
    if (!item) {
        UIUtil::ShowCommonDialog(Texts::Get("fault_noItem", {QString::number(type)}), {});
        return;
    }
    if (item->IsRegoinalFood())
        RecordNewFoodGot(type);
    viewUser->AddItemInBag(type, count);
    if (!viewUser->newlyGotItemsInBag.empty())
        PlayerEvents::bagNews();
}

void DataSysUser::AddBagItem(const GoodsItem &item)
{
    AddBagItem(item.type, item.count);
}

void DataSysUser::RemoveItemInBag(int itemId, int count)
{
    viewUser->RemoveItemInBag(itemId, count);
}

bool DataSysUser::HasBagItem(int itemId) const
{
    return viewUser->HasItemInBag(itemId);
}

bool DataSysUser::IsAnyNewlyGotBagItem4Category(int category) const
{
    const std::vector<int> &items = viewUser->newlyGotItemsInBag;
    return std::any_of(items.begin(), items.end(), [=](int id) {
        const BagItemConfig *item = Game::GDHolder()->GetBagItemConfig(id);
        return item && item->category == category;
    });
}

void DataSysUser::MarkNewlyGotBagItem4CategoryRead(int category)
{
    constexpr int foodPage = 1; // it shows all foods
    constexpr int firstAfterFoods = 11;
    const auto removed = std::erase_if(viewUser->newlyGotItemsInBag, [=](int id) {
        const BagItemConfig *item = Game::GDHolder()->GetBagItemConfig(id);
        return item && (item->category == category || (category == foodPage && item->category < firstAfterFoods));
    });
    if (removed > 0)
        OpenSlot::SaveUser();
}

void DataSysUser::OnGetNewItem(int id, int count)
{
    UnlockNotices::list.push_back(UnlockNotices::Item(id, count));
    UnlockNotices::Open();
}
