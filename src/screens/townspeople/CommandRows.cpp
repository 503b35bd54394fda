#include "CommandRows.h"
#include "data/world/SandboxWorld.h"
#include "data/world/town/Town.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "screens/city/map/cityTileMap.h"
#include "shell/Game.h"
#include <algorithm>

using Sandbox::Character;
using Sandbox::CityBuilding;

ItemRow CommandRows::BuildingItemForCmd(const CityBuilding &building)
{
    return {.id = building.houseId,
            .icon = cityTileMap::GetBuildingSpriteNameBySeason(0, building.buildingType),
            .name = building.name};
}

ItemRow CommandRows::SkillItemForCmd(const QString &name, int dish)
{
    const DishConfig *known = Game::GDHolder()->GetDishConfig(dish);
    const QString colour = known ? UIUtil::GetRarenessColor(known->rareness).name().mid(1) : QString();
    return {.id = dish,
            .icon = known ? UIUtil::GetDishPicture(dish) : QString(),
            .name = known ? '[' + colour + ']' + name + "[-]" : name};
}

ItemRow CommandRows::CurWishItem(const QString &name, int id, bool bDone)
{
    return {.id = id, .icon = "Atlas/Common/heart", .name = name, .mark = bDone ? "√" : "", .selected = bDone};
}

QVariantList CommandRows::PlacesForDate(const Character &one)
{
    QVariantList rows;
    for (int i = 0; const CityBuilding *place = Game::World()->GetBuilding(one.cityID, one.blockID, i); ++i)
        if (!place->isRoad && CityBuilding::IsDatingBuilding(place->buildingType))
            rows << BuildingItemForCmd(*place);
    return rows;
}

QVariantList CommandRows::DishesToTeach(const Character &one)
{
    QVariantList rows;
    for (const Sandbox::DishLearned &known : one.dishesLearned)
        if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(known.dishId))
            rows << SkillItemForCmd(dish->Name(), dish->id);
    return rows;
}

QVariantList CommandRows::WishesFor(const Character &one, const Character &other)
{
    std::vector<Sandbox::InteractCmdWish> wishes;
    for (const int cmd : one.FindAvailableCmd(other))
        wishes.push_back({cmd, one.WishFor(cmd, other)});
    std::ranges::stable_sort(wishes, std::ranges::greater(), &Sandbox::InteractCmdWish::wish);
    QVariantList rows;
    for (const auto &[cmd, wish] : wishes)
        rows << CurWishItem(Game::World()->GetInteractCmd(cmd)->cmdName, cmd, rows.isEmpty());
    return rows;
}
