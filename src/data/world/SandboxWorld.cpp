#include "data/world/SandboxWorld.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/world/town/Town.h"
#include "engine/Random.h"
#include "shell/Game.h"

namespace
{
enum Weather { fair, rain, snow, blossom, calm };

int rollWeather(int month)
{
    if (Random::draw(0, 100) < 50)
        return fair;
    if (month <= 3)
        return Random::draw(rain, blossom + 1);
    const int wet = month <= 9 ? rain : snow;
    return Random::draw(1, 100) <= 49 ? calm : wet;
}
} // namespace

namespace Sandbox
{
std::unique_ptr<World> World::placeholder()
{
    auto world = std::make_unique<World>();
    world->totalNPCCount = 200;
    world->cityCount = 1;
    world->citySize = 5;
    world->cityBlockTileRow = 28;
    world->cityBlockTileCol = 5;
    world->totalCityBuildingType = CityBuildingType::totalType;
    world->timeInOneDay = 1;
    return world;
}

void World::Create()
{
    *this = std::move(*placeholder()); // an earlier game may have left its traces
    ResetDate();
    InitWorldEffect();
    CreateRivalCafes();
    for (int type = Market::ingredientShop; type <= Market::grocery; ++type)
        market.InitShopWithType(type);
    UpdateWorldEvent(false);
    UpdateWorld(false);
}

void World::ClearWorld()
{
    market = {};
    cityList.clear();
    characterList.clear();
    charRelations.clear();
}

void World::ResetDate()
{
    year = month = day = time = 1;
    lastDate_year = lastDate_month = lastDate_day = 0;
}

void World::TimeElipse()
{
    const OpenSlot::Batch saves; // the new day and what it brought are written together
    OpenSlot::SaveAll();
    lastDate_year = year;
    lastDate_month = month;
    lastDate_day = day;
    if (++time < timeInOneDay)
        return;
    const Date tomorrow = Tomorrow();
    time = 0;
    currentWeatherType = rollWeather(month);
    const bool isNewMonth = tomorrow.day == 1;
    year = tomorrow.year;
    month = tomorrow.month;
    day = tomorrow.day;
    areTrendsDue = true;
    UpdateWorld(isNewMonth);
}

void World::UpdateWorld(bool bNewMonth)
{
    news.clear();
    UpdateCharacters();
    UpdateWorldEvent(false);
    if (DataSysUser *user = Game::User()) {
        user->viewUser->bShouldPlayMonthReport = bNewMonth;
        user->OnUpdateWorld(bNewMonth);
    }
    UpdateWorldEventLate();
    market.RefreshIngredientGoods(GetCurrentSeason());
}

bool World::Dice(int p)
{
    return Random::dice(p);
}
} // namespace Sandbox
