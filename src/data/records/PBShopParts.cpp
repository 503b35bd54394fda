#include "PBShopParts.h"
#include "data/Texts.h"
#include "data/world/Date.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

namespace
{
int dishCategory(int dishId)
{
    const DishConfig *dish = Game::GDHolder()->GetDishConfig(dishId);
    return dish ? dish->category : 0;
}
} // namespace

int PBViewDish::CompareWish(const PBViewDish &a, const PBViewDish &b)
{
    return dishCategory(a.type) - dishCategory(b.type);
}

int PBViewDish::ComparePrice(const PBViewDish &a, const PBViewDish &b)
{
    return b.price - a.price;
}

int PBShopStatics::CompareCount(const PBShopStatics &a, const PBShopStatics &b)
{
    return b.data - a.data;
}

int PBShopStatics::CompareDay(const PBShopStatics &a, const PBShopStatics &b)
{
    return a.parm3 - b.parm3;
}

QString PBShopMessage::Text() const
{
    const DishConfig *about = Game::GDHolder()->GetDishConfig(dish);
    return about ? Texts::Get(review, {GameConfig::highLightColorCode + about->Name() + "[-]"}) : content;
}

int PBShopMessage::CompareDate(const PBShopMessage &a, const PBShopMessage &b)
{
    return Sandbox::Date::DaysOf2Dates({b.year, b.month, b.day}, {a.year, a.month, a.day});
}
