// Lessons whose steps depend on what is missing.
#include "NewbieGuideMgr.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include "shell/states/GameState.h"

namespace
{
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
