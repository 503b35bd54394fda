#pragma once
#include "KitchenObject.h"
#include "design/configs/KitchenConfigs.h"
#include <memory>
#include <vector>

class Dish;
class Ingredient;
class Production;
struct SceneSlot;

// An appliance of the day's kitchen. It holds at most one production: food in the making, that the player goes on with
// step by step, or that an automatic appliance finishes by itself.
class Equipment : public KitchenObject
{
public:
    // How the food in it looks.
    struct Food {
        QString name; // of its picture and its object: "semi_…" or "failed_…"; empty: there is none to see
        int ingredientId = 0; // the half-made ingredient that a tap pours into other food; 0: none
    };

    Equipment();
    ~Equipment();
    Equipment(const Equipment &) = delete;
    void Initialize(const EquipmentConfig &record, int lv, int instance);

    QString Name() const { return config->Name(); }
    int InstanceCount() const { return levelConfig->objectCount; }
    int OutputCount() const { return levelConfig->outputCount; }
    float ProductionTime() const; // seconds of a step
    float ProductionFailTime() const;
    float Acceleration() const; // of what ripens as a whole
    bool HoldsOutput() const { return config->bOutputInSelf && outputInSelf > 0; } // it takes nothing new

    bool StartProductionByIngredient(int ingredientId);
    bool StartAutoProduct(int ingredientId); // 0: by a tap
    bool ContinueProductionByIngredient(int ingredientId); // there must be a production
    bool PutIngredientIntoSelf(const Ingredient &ingredient); // starts or goes on
    bool PutSemiIngedientIntoSelf(int ingredientId); // only into food of more than one step
    std::vector<const DishConfig *> GetPossibleDishesWithIngredient(const IngredientConfig &ingredient) const;
    bool TryTransferProduct2Other(Equipment &other);

    bool TryFinishCurrentProduction(SceneSlot *slot); // as the first dish that can be served now
    void FinishCurrentProduction(SceneSlot *slot, const DishConfig *dish); // without a dish: as the one that is left
    void FinishAutoProduction() { FinishCurrentAutoProduction(); }
    void FinishCurrentAutoProduction();
    void CreateProductInNoTime(); // dishReadyForServe, to be dragged away
    void ClearProductInNoTime() { dishReadyForServe.reset(); }
    void ProductFailed();
    void ClearProduct(bool bDiscarded);

    int GetCurrentProductionPossibleDishType() const; // 0: none
    int GetCurrentProductionPossibleDishType4AddIngredient() const;
    void Update(); // one tick

    Event<> OnProductBurned;
    Event<Equipment &> OnEquipmentUsed; // food was started in it or handed to it

    // For its item
    Event<> OnStartProduction; // also when a grill's food gets its second step: rings and steam may show
    Event<> OnFinishCurrentProduction; // finished, handed on or cleared: it is empty
    Event<> OnFoodChange;
    Event<> OnSauceChange; // of the production
    Event<int, bool> OnRipe; // 1 or 2; whether the food is turned over, and back at 2
    Event<bool> OnSmoke; // from a burn until it is cleared
    Event<int> OnSpecialIngredient; // it lies in it in place of food; 0: no more

    const EquipmentConfig *config = nullptr;
    const ObjectLevelConfig *levelConfig = nullptr;
    SceneSlot *place = nullptr;
    int level = 0;
    int slotId = 0; // which of InstanceCount() it is, from 1
    std::shared_ptr<Production> curProduction;
    std::shared_ptr<Dish> dishReadyForServe; // of an appliance that takes no time
    int outputInSelf = 0; // half-made ingredients that lie on it, when that blocks it
    Food food;
    int specialIngredient = 0; // as told by OnSpecialIngredient
    bool bSmoking = false;
    bool bAlreadyTransferredOnce = false;
    bool bAutoClick = false; // somebody of the staff taps it

private:
    void Begin(std::vector<const DishConfig *> candidates, const DishConfig::ProductionStep &step);
    void DropProduction();
    void ShowBurnt();
    void ShowFood(const QString &name, int ingredientId);
    void PutOut(const DishConfig &dish, SceneSlot &slot);
    bool HasSpeedCard() const;
};
