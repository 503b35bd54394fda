#pragma once
#include "day/BattleMgr.h"
#include "day/BattleState.h"
#include "design/GameDesignHolder.h"
#include "engine/device/TimeSource.h"
#include "kitchen/KitchenTouch.h"
#include "kitchen/LevelInfo.h"
#include "kitchen/Production.h"
#include "shell/Game.h"
#include <algorithm>
#include <set>

// Somebody who plays a day without a screen: cooks for whoever is most in a hurry, one touch after another, buys what
// runs out and neither extends the day nor closes late. Plays every kind of shop.
class SimplePlayer
{
public:
    explicit SimplePlayer(BattleMgr &battleMgr, float secondsPerTouch = 0.5f)
        : day(battleMgr)
        , kitchen(*battleMgr.currentLevelInfo)
        , pause(secondsPerTouch)
    {
    }

    // From the opening of the shop to the result, as fast as the machine allows.
    void PlayDay()
    {
        day.Fight();
        while (day.IsFighting()) {
            TimeSource::step(BattleMgr::frameInterval);
            BattleState::Instance->Update();
            Update(BattleMgr::frameInterval);
        }
    }

    void Update(float seconds)
    {
        rested += seconds;
        if (!day.IsFighting() || Answer() || rested < pause || !Touch())
            return;
        rested = 0;
        ++touches;
    }

    int touches = 0;

private:
    struct Order {
        std::shared_ptr<Customer> customer;
        const DishConfig *dish;
        int sauce;
    };
    using Step = DishConfig::ProductionStep;

    // The day's questions: whether to close when nobody is left, and whether to buy more time.
    bool Answer()
    {
        if (BattleState::Instance->IsPause() && day.bNoMoreCustomersHinted)
            day.OnConfirmEndBattle();
        else if (day.TimeLeft() == 0 && day.curInstanceConfig->endStandard == 0)
            day.OnAddMoreTimeCancel();
        else
            return false;
        return true;
    }

    bool Touch()
    {
        orders = Orders();
        if (ServeFinishedDish() || DiscardBurnt())
            return true;
        busy.clear();
        return std::any_of(orders.begin(), orders.end(), [this](const Order &order) { return WorkOn(order); });
    }

    std::vector<Order> Orders() const
    {
        std::vector<std::shared_ptr<Customer>> waiting;
        for (const auto &customer : day.customers)
            if (customer->IsWaiting())
                waiting.push_back(customer);
        std::stable_sort(waiting.begin(), waiting.end(),
                         [](const auto &a, const auto &b) { return a->TimeLeft() < b->TimeLeft(); });
        std::vector<Order> list;
        for (const auto &customer : waiting)
            for (size_t i = 0; i < customer->dishesWanted.size(); ++i)
                list.push_back({customer, customer->dishesWanted[i], customer->dishSauce[i]});
        return list;
    }

    bool ServeFinishedDish()
    {
        for (const auto &dish : std::vector(kitchen.dishes))
            if (const auto customer = day.GetLessWaitTimeCustomerWithDish(*dish->config, dish->sauce))
                return customer->FeedWithDish(dish);
        return false;
    }

    bool DiscardBurnt()
    {
        for (const auto &equipment : kitchen.equipments)
            if (equipment->curProduction && equipment->curProduction->IsFailed()) {
                equipment->ClearProduct(true);
                return true;
            }
        return false;
    }

    bool WorkOn(const Order &order)
    {
        for (const auto &equipment : kitchen.equipments)
            if (equipment->curProduction && !busy.contains(equipment.get())
                && IsOnTheWay(*equipment->curProduction, *order.dish)) {
                busy.insert(equipment.get());
                return GoOn(*equipment, order);
            }
        const Step &first = order.dish->steps[1];
        Equipment *idle = kitchen.FindIdleEquipment(first.equipmentID);
        if (!idle)
            return false;
        return first.ingredientID > 0 ? Put(first.ingredientID, *idle) : Make(*order.dish);
    }

    static bool IsOnTheWay(const Production &food, const DishConfig &dish)
    {
        const auto &left = food.possibleDishes;
        return !food.IsFailed() && std::find(left.begin(), left.end(), &dish) != left.end();
    }

    bool GoOn(Equipment &equipment, const Order &order)
    {
        const Production &food = *equipment.curProduction;
        const auto next = size_t(food.curStepIdx) + 1;
        if (!food.curStepStatus.bReadyGoNextStep || equipment.config->bAutoProductDish)
            return false;
        if (next < order.dish->steps.size()) {
            const Step &step = order.dish->steps[next];
            return step.ingredientID > 0 ? Put(step.ingredientID, equipment) : HandOn(equipment, step.equipmentID);
        }
        if (order.sauce != food.sauceType)
            return PutSauce(order.sauce, equipment);
        if (!food.Ready2Serve() || food.GetPossibleDishCanServe() != order.dish
            || !order.customer->FeedWithDishDirectly(order.dish->id, order.sauce))
            return false;
        equipment.ClearProduct(false);
        return true;
    }

    bool HandOn(Equipment &from, int equipmentId) const
    {
        return std::any_of(kitchen.equipments.begin(), kitchen.equipments.end(), [&](const auto &other) {
            return other->config->id == equipmentId && from.TryTransferProduct2Other(*other);
        });
    }

    bool PutSauce(int sauce, Equipment &equipment) const
    {
        return std::any_of(kitchen.ingredients.begin(), kitchen.ingredients.end(), [&](const auto &station) {
            return station->config->sauce == sauce && sauce > 0 && Use(*station, equipment);
        });
    }

    bool Put(int ingredientId, Equipment &equipment)
    {
        if (const auto halfMade = kitchen.FindSemiIngredient(ingredientId)) {
            if (!Use(*halfMade, equipment))
                return false;
            halfMade->Remove();
            return true;
        }
        if (const DishConfig *recipe = Game::GDHolder()->GetSemiDishConfig(ingredientId))
            return Make(*recipe);
        Ingredient *station = kitchen.FindIngredient(ingredientId);
        return station && Use(*station, equipment);
    }

    static bool Use(Ingredient &ingredient, Equipment &equipment)
    {
        if (ingredient.IsStocked() && ingredient.count == 0) {
            if (!ingredient.IsDelivering())
                ingredient.BuyMoreIngredient();
            return false;
        }
        if (!equipment.PutIngredientIntoSelf(ingredient))
            return false;
        ingredient.OnSuccessfullyUsed();
        return true;
    }

    // Starts what an appliance makes by itself, unless it is at it.
    bool Make(const DishConfig &recipe)
    {
        const Step &first = recipe.steps[1];
        for (Equipment *maker : kitchen.GetEquipmentsByType(first.equipmentID)) {
            if (maker->curProduction && IsOnTheWay(*maker->curProduction, recipe))
                return false;
            if (maker->curProduction)
                continue;
            if (maker->HoldsOutput() || !kitchen.FindEmptyOutputSlotByEquip(*maker))
                return DiscardUnwanted(*maker);
            if (maker->config->autoProductIngredients.empty())
                return KitchenTouch::TapEquipment(*maker);
            Ingredient *station = kitchen.FindIngredient(first.ingredientID);
            return station && Use(*station, *maker);
        }
        return false;
    }

    bool DiscardUnwanted(const Equipment &maker) const
    {
        for (const auto &halfMade : std::vector(kitchen.semiIngredients)) {
            const bool isWanted = std::any_of(orders.begin(), orders.end(), [&halfMade](const Order &order) {
                return Game::GDHolder()->IsDishContainsIngredient(order.dish->id, halfMade->config->id);
            });
            if (&halfMade->equipment == &maker && !isWanted) {
                halfMade->Remove();
                return true;
            }
        }
        return false;
    }

    BattleMgr &day;
    LevelInfo &kitchen;
    float pause;
    float rested = 0;
    std::vector<Order> orders; // the most urgent first
    std::set<const Equipment *> busy; // with the food for an order before
};
