#pragma once
#include "data/world/Character.h"
#include <QString>
#include <memory>
#include <vector>

// The city map and the people who live in it. They are not saved, and no game has any yet.
namespace Sandbox
{
struct CityBuildingType {
    enum {
        flower = 0,
        woods,
        fountain,
        villa,
        ingredientShop,
        cafe1,
        cafe2,
        itemShop,
        cafe3,
        library,
        mall,
        police,
        hospital,
        plaza,
        giantShop,
        apartment,
        totalType,
        showNameMin = ingredientShop,
        showNameMax = giantShop,
    };
};

struct CityBuilding {
    int cityID = 0;
    int blockID = 0;
    int houseId = 0;
    int buildingType = 0;
    bool isRoad = false;
    QString name;
    int shopType = 0; // whose goods it sells; 0: none
    bool bIdleForPlayerUse = false;
    bool bPlayerShop = false;

    bool IsDatingBuilding() const
    {
        return !isRoad && buildingType >= CityBuildingType::ingredientShop
            && buildingType <= CityBuildingType::giantShop && buildingType != CityBuildingType::plaza;
    }
};

struct CityBlock {
    int cityID = 0;
    int blockID = 0;
    QString blockName;
    std::vector<CityBuilding> buildings; // a building's id is its place in the list

    CityBuilding *GetBuilding(int idx)
    {
        return idx >= 0 && idx < int(buildings.size()) ? &buildings[size_t(idx)] : nullptr;
    }
};

struct City {
    int cityID = 0;
    std::vector<std::shared_ptr<CityBlock>> blockList;
    QString cityName;

    CityBlock *GetBlockByID(int id) const;
};

struct RelationType {
    enum { enemy, dislike, stranger, acquaintance, friend_, lover, marrage, relative };
};
struct RelationValueForType {
    enum {
        valueForEnemy = 25,
        valueForDislike = 50,
        valueForStanger = 75,
        valueForAcquaintance = 100,
        valueForFriend = 200,
        valueForLover = 350,
        valueForMarrage = 450,
    };
};

struct Relation {
    qint16 c1ID = 0;
    qint16 c2ID = 0;
    qint16 relationship = 0; // from Character::min_relation to max_relation
    quint8 relationType = 0;
    quint8 relationTypeBeforeEnemy = 0;
};
} // namespace Sandbox
