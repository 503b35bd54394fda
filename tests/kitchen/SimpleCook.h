#pragma once
#include "design/GameDesignHolder.h"
#include "kitchen/KitchenTouch.h"
#include "kitchen/LevelInfo.h"
#include "kitchen/Production.h"
#include "shell/Game.h"
#include <algorithm>

// Cooks one dish with a player's taps and drops.
class SimpleCook
{
public:
    explicit SimpleCook(LevelInfo &kitchen)
        : kitchen(kitchen)
    {
    }

    // Hands over what is ready, from the counter or straight from where it was made.
    bool Serve(Customer &customer, const DishConfig &dish, int sauce)
    {
        const KitchenTouch::Target target{KitchenTouch::PositionOf(customer), &customer};
        for (const auto &ready : kitchen.dishes)
            if (ready->config == &dish && ready->sauce == sauce)
                return KitchenTouch::DropDish(ready, target) == KitchenTouch::Drop_Gone;
        Equipment *holder = HolderOf(dish, sauce);
        return holder && KitchenTouch::DropFood(*holder, target) == KitchenTouch::Drop_Gone;
    }

    bool PutOnCounter(const DishConfig &dish, int sauce)
    {
        Equipment *holder = HolderOf(dish, sauce);
        Container *container = kitchen.FindIdleMainQueueOutputContainer();
        return holder && container
            && KitchenTouch::DropFood(*holder, {container->position, nullptr, container}) == KitchenTouch::Drop_Gone;
    }

    // One tap towards the dish; false: it is ready, or something has to be waited for.
    bool CookNext(const DishConfig &dish, int sauce)
    {
        Equipment *holder = FurthestTowards(dish);
        const size_t next = holder ? size_t(holder->curProduction->curStepIdx) + 1 : 1;
        if (next < dish.steps.size()) {
            const DishConfig::ProductionStep &step = dish.steps[next];
            if (step.ingredientID > 0)
                return TakeIngredient(step.ingredientID);
            return holder ? KitchenTouch::TapFood(*holder) : TapMaker(step.equipmentID);
        }
        if (sauce == 0 || holder->curProduction->sauceType == sauce)
            return false;
        const auto &stations = kitchen.ingredients;
        return std::any_of(stations.begin(), stations.end(),
                           [&](const auto &one) { return one->config->sauce == sauce && TapStation(*one); });
    }

    bool ThrowAwayBurnt()
    {
        return std::any_of(kitchen.equipments.begin(), kitchen.equipments.end(), [this](const auto &one) {
            return one->curProduction && one->curProduction->IsFailed() && ThrowAway(*one);
        });
    }

private:
    using Made = std::vector<DishConfig::ProductionStep>;

    static Made StepsOf(const Production &food)
    {
        Made made;
        for (const StepStatus &status : food.stepsCompleted)
            made.push_back(status.stepConfg);
        made.push_back(food.curStepStatus.stepConfg);
        return made;
    }

    static bool CanBecome(const Production &food, const DishConfig &dish)
    {
        const Made made = StepsOf(food);
        return !food.IsFailed() && made.size() < dish.steps.size()
            && std::equal(made.begin(), made.end(), dish.steps.begin() + 1, [](const auto &a, const auto &b) {
                   return a.ingredientID == b.ingredientID && a.equipmentID == b.equipmentID;
               });
    }

    Equipment *HolderOf(const DishConfig &dish, int sauce) const
    {
        for (const auto &one : kitchen.equipments) {
            const Production *food = one->curProduction.get();
            if (food && !food->IsFailed() && food->GetPossibleDishCanServe() == &dish && food->Ready2Serve()
                && food->sauceType == sauce && KitchenTouch::CanPickFood(*one))
                return one.get();
        }
        return nullptr;
    }

    Equipment *FurthestTowards(const DishConfig &dish) const
    {
        Equipment *best = nullptr;
        for (const auto &one : kitchen.equipments)
            if (one->curProduction && CanBecome(*one->curProduction, dish)
                && (!best || one->curProduction->curStepIdx > best->curProduction->curStepIdx))
                best = one.get();
        return best;
    }

    bool TakeIngredient(int id)
    {
        if (Ingredient *station = kitchen.FindIngredient(id))
            return TapStation(*station);
        bool needsAsking = false;
        if (const auto lying = kitchen.FindSemiIngredient(id))
            return KitchenTouch::TapIngredient(*lying, needsAsking, true);
        const DishConfig *recipe = Game::GDHolder()->GetSemiDishConfig(id);
        if (!recipe || recipe->steps.size() < 2)
            return false;
        const DishConfig::ProductionStep &first = recipe->steps[1];
        Ingredient *raw = kitchen.FindIngredient(first.ingredientID);
        return raw ? TapStation(*raw) : TapMaker(first.equipmentID);
    }

    bool TapMaker(int id)
    {
        Equipment *maker = kitchen.FindIdleEquipment(id);
        return maker && KitchenTouch::TapEquipment(*maker);
    }

    static bool TapStation(Ingredient &station)
    {
        bool needsAsking = false;
        return KitchenTouch::TapIngredient(station, needsAsking);
    }

    bool ThrowAway(Equipment &equipment)
    {
        if (!KitchenTouch::CanPickFood(equipment))
            return KitchenTouch::TapFood(equipment);
        KitchenTouch::Target bin;
        bin.position = kitchen.layout.Find("Background", "TrashBin")->position;
        bin.bTrashBin = true;
        return KitchenTouch::DropFood(equipment, bin) == KitchenTouch::Drop_Gone;
    }

    LevelInfo &kitchen;
};
