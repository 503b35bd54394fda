#include "UnlockNotices.h"
#include "data/Notices.h"
#include "design/GameDesignHolder.h"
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

UnlockConfig UnlockNotices::Person(const PeopleConfig &person)
{
    UnlockConfig notice;
    notice.type = UnlockType::employee;
    notice.functionId = person.id;
    notice.level = 1;
    notice.name = person.Name();
    return notice;
}

UnlockConfig UnlockNotices::Shop(const ShopConfig &kind)
{
    return {.name = kind.Name(), .functionId = kind.id, .type = UnlockType::cafe};
}

void UnlockNotices::Show(Rows rows)
{
    waiting.push_back(std::move(rows));
    Notices::open(Notices::Gains);
}
