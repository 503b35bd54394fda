#pragma once
#include "data/world/SandboxWorld.h"
#include "data/world/Society.h"
#include "data/world/Town.h"
#include "engine/Random.h"

// A small town in the running game's world: blocks with a road and one building of each kind, and people who can cook.
struct TestTown {
    TestTown(Sandbox::World &world, int people, int peopleInBlock = 50)
        : world(world)
        , society(world)
    {
        world.cityList.clear();
        world.characterList.clear();
        world.charRelations.clear();
        world.characterRefId = 0;
        world.InitInteractCmd();
        const auto city = std::make_shared<Sandbox::City>();
        city->cityName = "小镇";
        world.cityList.push_back(city);
        for (int i = 0; i < people; ++i) {
            const int block = i / peopleInBlock;
            if (i % peopleInBlock == 0)
                city->blockList.push_back(makeBlock(block));
            society.Settle(0, block).GenerateSkills();
        }
    }

    void passDays(int days)
    {
        while (days-- > 0) {
            const Sandbox::Date next = world.Tomorrow();
            world.lastDate_year = world.year;
            world.lastDate_month = world.month;
            world.lastDate_day = world.day;
            world.year = next.year;
            world.month = next.month;
            world.day = next.day;
            society.UpdateCharacters();
        }
    }

    Sandbox::World &world;
    Sandbox::Society society;

private:
    static std::shared_ptr<Sandbox::CityBlock> makeBlock(int id)
    {
        auto block = std::make_shared<Sandbox::CityBlock>();
        block->blockID = id;
        block->blockName = QString("%1街区").arg(id + 1);
        for (int type = -1; type < Sandbox::CityBuildingType::totalType; ++type) {
            Sandbox::CityBuilding &building = block->buildings.emplace_back();
            building.blockID = id;
            building.houseId = int(block->buildings.size()) - 1;
            building.isRoad = type < 0;
            building.buildingType = type < 0 ? 0 : type;
            building.name = type < 0 ? QString() : QString("%1号").arg(building.houseId);
        }
        return block;
    }
};
