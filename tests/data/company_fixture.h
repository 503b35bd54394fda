#pragma once
#include "data/user_fixture.h"

// Three kinds of shops with two dishes each, and the few things that they need.
namespace Small
{
using Ids = std::vector<int>;
enum { teaShop = 40003, bakery = 40004, grill = 40005 };
enum { oven = 20001, sink = 20002 };
enum { ice = 30001, tea = 32001, sugar = 32002, plum = 32003, syrup = 33001 };
enum { firstDish = 101, secondDish = 102, syrupDish = 190 }; // of the tea shop; the bakery's are 201 and 202, and so on
enum { cook = 11001, waiter = 11002, helper = 11099 };
enum { flowSkill = 2001, expertSkill = 2002 };

inline ObjectLevelConfig level(int object, int number, int basePrice, int upgradeCost = 0, int shopLevel = 0)
{
    ObjectLevelConfig row;
    row.objectID = object;
    row.level = number;
    row.basePrice = basePrice;
    row.upgradeCost = upgradeCost;
    row.shopLevel = shopLevel;
    return row;
}

inline DishConfig dish(int id, int shop, int category, std::vector<int> ingredients)
{
    DishConfig dish;
    dish.id = id;
    dish.shopID = shop;
    dish.category = category;
    dish.bOpen = true;
    for (const int ingredient : ingredients) {
        dish.steps.emplace_back().ingredientID = ingredient;
        dish.steps.back().equipmentID = oven;
    }
    return dish;
}

inline void addShops(PBConf &tables)
{
    int firstId = 100;
    for (const int type : {teaShop, bakery, grill}) {
        ShopConfig shop;
        shop.id = type;
        shop.initialEquipments = {oven};
        shop.initialIngredients = {tea, sugar, syrup};
        shop.initialIngredientsSlotId = {1, 2, 3};
        shop.basicCustomerFlow = 0.1f;
        tables.shops.push_back(shop);
        const int reputation[] = {0, 50, 200};
        for (int number = 1; number <= 3; ++number) {
            ShopLevelConfig row;
            row.id = type * 100 + number;
            row.shopId = type;
            row.level = number;
            row.exp = reputation[number - 1];
            if (number <= 2)
                row.newRecipes = {firstId + number};
            tables.shopLevels.push_back(row);
        }
        tables.dishes.push_back(dish(firstId + 1, type, 2, {tea, ice}));
        tables.dishes.push_back(dish(firstId + 2, type, 1, {sugar, syrup}));
        firstId += 100;
    }
    for (int type = 42001; type <= 42005; ++type) {
        ShopConfig rival;
        rival.id = type;
        rival.newShopCost = type - 42000;
        tables.shops.push_back(rival);
    }
    DishConfig boiled = dish(syrupDish, teaShop, 9, {sugar});
    boiled.bSemiProduct = true;
    boiled.ingredientForSemiProduct = syrup;
    tables.dishes.push_back(boiled);
}

inline void addKitchen(PBConf &tables)
{
    struct Row {
        int id, kind, season, price;
    };
    for (const auto &[id, kind, season, price] : {Row{ice, 0, 0, 0}, Row{tea, 1, 0, 3}, Row{sugar, 2, 0, 4},
                                                  Row{plum, 2, 3, 5}, Row{32117, 3, 0, 2}, Row{syrup, 4, 0, 0}}) {
        IngredientConfig ingredient;
        ingredient.id = id;
        ingredient.kind = kind;
        ingredient.season = season;
        ingredient.bOpen = true;
        ingredient.consumable = kind > 0;
        tables.ingredients.push_back(ingredient);
        tables.levels.push_back(level(id, 1, price));
    }
    tables.equips = rows<EquipmentConfig>({oven, sink}, [](EquipmentConfig &equipment) { equipment.shopID = teaShop; });
    tables.levels.push_back(level(oven, 1, 0, 10));
    tables.levels.push_back(level(oven, 2, 0, 100, 2));
    tables.levels.push_back(level(sink, 1, 0, 30));
    tables.levels.push_back(level(GameConfig::storageObjectId, 1, 20));
    tables.levels.push_back(level(GameConfig::storageObjectId, 2, 40, 50));
    for (const DishConfig &known : tables.dishes)
        tables.levels.push_back(level(known.id, 1, 20));
}

inline void addPeople(PBConf &tables)
{
    tables.peoples = rows<PeopleConfig>({cook, waiter, helper}, [](PeopleConfig &person) {
        person.type = PeopleConfig::employee;
        person.bCanSearch = true;
        person.baseSalary = 50;
        person.skills = {person.id == cook ? expertSkill : flowSkill};
    });
    SkillConfig skill;
    skill.level = 1;
    skill.id = skill.type = flowSkill;
    skill.effectType = GameConfig::ManageSkillEffectType::customerFlow;
    skill.effectParam1 = 0.2f;
    tables.skills.push_back(skill);
    skill.id = skill.type = expertSkill;
    skill.effectType = GameConfig::ManageSkillEffectType::DishCategoryExpertise;
    skill.effectParam1 = 2;
    skill.effectParam2 = 4;
    tables.skills.push_back(skill);
}

inline PBConf tables()
{
    PBConf tables;
    addShops(tables);
    addKitchen(tables);
    addPeople(tables);
    tables.shopOperations = rows<OperationConfig>({5, 6}, [](OperationConfig &operation) {
        operation.effectType = operation.id == 5 ? 1 : 6;
        operation.effectValue = 0.5f;
    });
    tables.dailyTasks = rows<DailyTaskConfig>({1, 2, 3, 4, 5}, [](DailyTaskConfig &task) {
        task.bOpen = true;
        task.maxLevel = 99;
    });
    return tables;
}

// A new game with its first shop, run by the player.
struct Company : BarePlayer {
    explicit Company(PBConf conf = tables())
        : BarePlayer(std::move(conf))
        , world(*Game::World())
    {
        world.Create();
        company.cash = 1000;
        addEmployee(0);
        first = data.CreateNewShop(teaShop, true, "茶铺").get();
        data.SetShopRunByPlayer(0);
        data.RefreshShopMenu(first);
    }

    Sandbox::World &world;
    PBViewShop *first;
};
} // namespace Small
