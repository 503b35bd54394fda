// Lessons whose steps depend on what is missing or trained.
#include "NewbieGuideMgr.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include "shell/states/GameState.h"

namespace
{
enum Words { none = 0, farewell = 1996, useThis = 1997, welcome = 1998 };

NewbieGuideMgr::Steps atHome(std::initializer_list<QString> targets)
{
    NewbieGuideMgr::Steps steps;
    for (const QString &target : targets) {
        NewbieGuideBlock &step = steps.emplace_back();
        step.PassType = NBG_PassType_ClickOnUI;
        step.StateId = ST_BUILDING;
        step.target = target;
    }
    return steps;
}

// How a dish is made, one touch after another.
class Recipe
{
public:
    explicit Recipe(const DishConfig &dish)
    {
        add(NBG_PassType_ClickAnywhere_Exclusive, {}, welcome, dish.id);
        for (const DishConfig::ProductionStep &step : dish.steps)
            addStep(step);
        if (dish.bTotalTimeLimit)
            wait();
        add(NBG_PassType_ClickAnywhere_Exclusive, "dragArea", farewell);
        add(NBG_PassType_DragIntoObj_Exclusive, dish.GetFinalSemiName()).dragTargetName = "BarArea";
    }

    NewbieGuideMgr::Steps steps;

private:
    static const GameDesignHolder &design() { return *Game::GDHolder(); }

    NewbieGuideBlock &add(int passType, const QString &target, int words = none, int object = 0)
    {
        NewbieGuideBlock &step = steps.emplace_back();
        step.PassType = passType;
        step.StateId = ST_BATTLE;
        step.target = target;
        step.StoryGid = words;
        step.dishTutorialTargetObjectId = object;
        step.bDarkScreen = true;
        return step;
    }
    void wait() { add(NBG_PassType_WaitingForComplete, {}); }
    void touch(const QString &name, int words, int object)
    {
        add(NBG_PassType_ClickOnObj_Exclusive, name, words, object);
    }
    void touchAppliance(const EquipmentConfig &appliance, int words)
    {
        touch(appliance.name + '1', words, appliance.id);
    }

    void addStep(const DishConfig::ProductionStep &step)
    {
        const IngredientConfig *ingredient = design().GetIngredientConfig(step.ingredientID);
        if (ingredient && ingredient->kind <= IngredientConfig::others)
            touch(ingredient->name, useThis, ingredient->id);
        else if (ingredient)
            addHalfMade(*ingredient);
        else if (step.ingredientID <= 0)
            addAppliance(step);
    }

    void addHalfMade(const IngredientConfig &halfMade)
    {
        const DishConfig *recipe = design().GetDishConfig(design().GetSeimDishForIngredient(halfMade.id));
        if (!recipe)
            return;
        for (const DishConfig::ProductionStep &step : recipe->steps) {
            if (const IngredientConfig *ingredient = design().GetIngredientConfig(step.ingredientID))
                touch(ingredient->name, useThis, ingredient->id);
            else if (const EquipmentConfig *appliance = design().GetEquipConfig(step.equipmentID))
                touchAppliance(*appliance, useThis);
            else
                continue;
            wait();
        }
        touch(recipe->name, useThis, halfMade.id);
    }

    // Baking: the dough goes from its plate into the oven, and back when it is done.
    void addAppliance(const DishConfig::ProductionStep &step)
    {
        if (step.equipmentID != GameIds::Appliance::oven)
            return;
        if (const EquipmentConfig *appliance = design().GetEquipConfig(GameIds::Appliance::plate))
            touchAppliance(*appliance, none);
        const EquipmentConfig *appliance = design().GetEquipConfig(GameIds::Appliance::oven);
        if (!step.bTimeLimit || !appliance)
            return;
        wait();
        touchAppliance(*appliance, none);
    }
};
} // namespace

void NewbieGuideMgr::InitBuyIngredientlNBG(int ingredientId)
{
    Drop(NBG_BuyIngredient);
    if (const IngredientConfig *ingredient = Game::GDHolder()->GetIngredientConfig(ingredientId))
        NgDic[NBG_BuyIngredient] =
            atHome({"mf_tab1", ingredient->name, "btn_max_bg", "btn_add2cart_bg", "btn_confirmBuy_bg"});
}

void NewbieGuideMgr::InitSetIngredientlNBG(int ingredientId)
{
    static const QString places[] = {"teaSlot1Idle", "fruitSlot1Idle", "miscSlot1Idle"}; // by kind; the first free one
    Drop(NBG_SetIngredient);
    const IngredientConfig *ingredient = Game::GDHolder()->GetIngredientConfig(ingredientId);
    if (ingredient && ingredient->kind >= 1 && ingredient->kind <= int(std::size(places)))
        NgDic[NBG_SetIngredient] = atHome({"btn_kitchen", places[ingredient->kind - 1], ingredient->name});
}

void NewbieGuideMgr::InitBuyEquipNBG(int equipId)
{
    Drop(NBG_BuyEquip);
    if (const EquipmentConfig *appliance = Game::GDHolder()->GetEquipConfig(equipId))
        NgDic[NBG_BuyEquip] = atHome({"btn_kitchen", appliance->uiName, "btn_buy_equip_bg", appliance->name});
}

void NewbieGuideMgr::InitDishTutorialNBG(int dishId)
{
    Drop(NBG_DishTutorial);
    if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(dishId))
        NgDic[NBG_DishTutorial] = Recipe(*dish).steps;
}
