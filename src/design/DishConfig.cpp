#include "DesignError.h"
#include "GameDesignHolder.h"
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/records/PBViewShop.h"
#include "data/world/SandboxWorld.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"
#include "shell/SysUtil.h"
#include <algorithm>

// What follows from a dish's recipe. A step that uses a half-made product stands for the steps of the dish that makes
// it; those are not taken apart again.
namespace
{
using Step = DishConfig::ProductionStep;

const std::vector<Step> &subSteps(const Step &step)
{
    static const std::vector<Step> none;
    const IngredientConfig *ingredient = Game::GDHolder()->GetIngredientConfig(step.ingredientID);
    if (!ingredient || ingredient->kind != IngredientConfig::semiProduct)
        return none;
    const DishConfig *dish = Game::GDHolder()->GetSemiDishConfig(ingredient->id);
    return dish ? dish->steps : none;
}

// Every appliance that the dish needs, repeats kept.
std::vector<int> allEquipment(const DishConfig &dish)
{
    std::vector<int> ids;
    const auto add = [&](const Step &step) {
        if (step.equipmentID > 0)
            ids.push_back(step.equipmentID);
    };
    for (const Step &step : dish.steps) {
        add(step);
        for (const Step &sub : subSteps(step))
            add(sub);
    }
    return ids;
}

std::vector<int> distinctEquipment(const DishConfig &dish)
{
    std::vector<int> ids;
    for (const int id : allEquipment(dish))
        if (std::find(ids.begin(), ids.end(), id) == ids.end())
            ids.push_back(id);
    return ids;
}

const Step *stepAt(const std::vector<Step> &steps, int stepId)
{
    return stepId < 1 || stepId > int(steps.size()) ? nullptr : &steps[stepId - 1];
}

// The last id above 0 that the steps have in this field.
int lastOf(const std::vector<Step> &steps, int Step::*field)
{
    const auto found =
        std::find_if(steps.rbegin(), steps.rend(), [field](const Step &step) { return step.*field > 0; });
    return found == steps.rend() ? 0 : (*found).*field;
}

// The player's shop that would cook the dish; one that has nothing when there is none.
const PBViewShop &shopFor(const DishConfig &dish)
{
    static const PBViewShop none;
    const DataSysUser *user = Game::User();
    const PBViewShop *shop = user ? user->GetShopByType(dish.shopID) : nullptr;
    return shop ? *shop : none;
}

enum ShopStatus { ready, notBought, notSetUp };

ShopStatus statusIn(const PBViewShop &shop, int ingredientId)
{
    if (!DataSysShop::ShopGotIngredient(ingredientId, shop))
        return notBought;
    return DataSysShop::ShopIngredientReady(ingredientId, shop) ? ready : notSetUp;
}

QString mark(const QString &text)
{
    return GameConfig::highLightColorCode + text + GameConstant::endBBCode;
}

int priceOfIngredients(const DishConfig &dish, const PBViewShop *shop)
{
    int price = 0;
    for (const int id : dish.GetIngredients(false)) {
        const PBViewShopIngedient *entry = shop ? DataSysShop::GetShopIngredient(id, *shop) : nullptr;
        if (const ObjectLevelConfig *row = Game::GDHolder()->GetObjectLevelConfig(id, entry ? entry->level : 1))
            price += row->basePrice;
    }
    return price;
}
} // namespace

QString DishConfig::Name() const
{
    return StringResMgr::GetMutiText("dish_" + QString::number(id));
}

void DishConfig::CalcRareness(const GameDesignHolder &design)
{
    rareness = rarenessModifier + int(std::count_if(steps.begin(), steps.end(), [&](const Step &step) {
                   const IngredientConfig *ingredient = design.GetIngredientConfig(step.ingredientID);
                   return ingredient && ingredient->kind >= IngredientConfig::tea
                       && ingredient->kind <= IngredientConfig::semiProduct;
               }));
    if (const SkillConfig *skill = design.GetSkillForDish(*this))
        skillId = skill->id;
}

int DishConfig::GetDishCookScore(int proficiency)
{
    return 10 * GameConfig::GetDishProficencyLevel(proficiency) + 10;
}

int DishConfig::GetStepSemiIngredient(int stepId) const
{
    const Step *step = stepAt(steps, stepId);
    const IngredientConfig *ingredient = step ? Game::GDHolder()->GetIngredientConfig(step->ingredientID) : nullptr;
    return ingredient && ingredient->kind == IngredientConfig::semiProduct ? ingredient->id : 0;
}

int DishConfig::GetStepIngredient(int stepId) const
{
    const Step *step = stepAt(steps, stepId);
    const IngredientConfig *ingredient = step ? Game::GDHolder()->GetIngredientConfig(step->ingredientID) : nullptr;
    if (!ingredient || ingredient->kind == IngredientConfig::basic)
        return 0;
    return ingredient->kind == IngredientConfig::semiProduct ? lastOf(subSteps(*step), &Step::ingredientID)
                                                             : ingredient->id;
}

int DishConfig::GetStepEquipment(int stepId) const
{
    const Step *step = stepAt(steps, stepId);
    if (!step)
        return 0;
    return step->equipmentID > 0 ? step->equipmentID : lastOf(subSteps(*step), &Step::equipmentID);
}

std::vector<int> DishConfig::GetIngredients(bool bKindZero) const
{
    std::vector<int> ids;
    for (const Step &step : steps) {
        const IngredientConfig *ingredient = Game::GDHolder()->GetIngredientConfig(step.ingredientID);
        if (!ingredient || (ingredient->kind == IngredientConfig::basic && !bKindZero))
            continue;
        if (ingredient->kind != IngredientConfig::semiProduct)
            ids.push_back(ingredient->id);
        for (const Step &sub : subSteps(step))
            if (sub.ingredientID > 0)
                ids.push_back(sub.ingredientID);
    }
    return ids;
}

std::vector<int> DishConfig::GetTimeConsumptionEquipment() const
{
    std::vector<int> ids = distinctEquipment(*this);
    std::erase_if(ids, [](int id) {
        const ObjectLevelConfig *row = Game::GDHolder()->GetObjectLevelConfig(id, 1);
        return !row || row->productionStepTime <= 0;
    });
    return ids;
}

int DishConfig::GetNotOnMenuIngredient(const PBViewShop &shop, int &status) const
{
    for (const int id : GetIngredients(false))
        if ((status = statusIn(shop, id)) != ready)
            return id;
    status = ready;
    return 0;
}

int DishConfig::GetNotOnMenuEquipment(const PBViewShop &shop) const
{
    const auto lacks = [&](const Step &step) { return !DataSysShop::ShopGotEquipment(step.equipmentID, shop); };
    int remembered = 0;
    for (const Step &step : steps) {
        if (lacks(step))
            return step.equipmentID;
        const std::vector<Step> &subs = subSteps(step);
        if (const auto missing = std::find_if(subs.begin(), subs.end(), lacks); missing != subs.end())
            remembered = missing->equipmentID;
    }
    return remembered;
}

bool DishConfig::IsAnyIngredientNotAvailable() const
{
    const std::vector<int> ids = Game::GDHolder()->GetDishIngredients(id, false);
    return std::any_of(ids.begin(), ids.end(), [](int type) { return !Game::World()->IsIngredientAvailable(type); });
}

int DishConfig::GetRandomIngredient() const
{
    const std::vector<int> ids = Game::GDHolder()->GetDishIngredients(id, false);
    return ids.empty() ? 0 : ids[Random::draw(0, int(ids.size()))];
}

QString DishConfig::GetIngredientsString(bool bDetail) const
{
    const GameDesignHolder &design = *Game::GDHolder();
    const PBViewShop &shop = shopFor(*this);
    QString text;
    const auto addLine = [&](int ingredientId, bool always) {
        const IngredientConfig *ingredient = design.GetIngredientConfig(ingredientId);
        if (!ingredient)
            return;
        text += ingredient->Name();
        if (const ShopStatus status = bDetail && !always ? statusIn(shop, ingredientId) : ready; status != ready)
            text += mark(status == notBought ? "(未购买)" : "(未配置)");
        text += '\n';
    };
    for (const Step &step : steps) {
        const IngredientConfig *ingredient = design.GetIngredientConfig(step.ingredientID);
        if (!ingredient || !ingredient->bShowInDishDetail)
            continue;
        if (ingredient->kind != IngredientConfig::semiProduct)
            addLine(ingredient->id, ingredient->kind == IngredientConfig::basic);
        for (const Step &sub : subSteps(step))
            addLine(sub.ingredientID, false);
    }
    return text;
}

QString DishConfig::GetEquipmentString(bool bDetail) const
{
    const PBViewShop &shop = shopFor(*this);
    QString text;
    for (const int equipmentId : distinctEquipment(*this))
        if (const EquipmentConfig *equipment = Game::GDHolder()->GetEquipConfig(equipmentId)) {
            const bool missing = bDetail && !DataSysShop::ShopGotEquipment(equipmentId, shop);
            text += equipment->Name() + (missing ? mark("(缺)") : QString()) + '\n';
        }
    return text;
}

// The first, second, third... appliance that counts adds 0, 1, 2... to its own share.
int DishConfig::GetEquipmentPrice() const
{
    int price = 0;
    int bonus = 0;
    for (const int equipmentId : allEquipment(*this)) {
        const EquipmentConfig *equipment = Game::GDHolder()->GetEquipConfig(equipmentId);
        if (!equipment)
            continue;
        price += equipment->contribution;
        if (equipment->contribution >= 1)
            price += bonus++;
    }
    return price;
}

int DishConfig::GetIngredientPrice() const
{
    return priceOfIngredients(*this, nullptr);
}

int DishConfig::GetIngredientPriceForShop(const PBViewShop &shop) const
{
    return priceOfIngredients(*this, &shop);
}

int DishConfig::GetDishOriginalPrice() const
{
    const ObjectLevelConfig *own = Game::GDHolder()->GetObjectLevelConfig(id, 1);
    return GetEquipmentPrice() + 2 * GetIngredientPrice() + (own ? own->basePrice : 0);
}

QString DishConfig::GetFinalSemiName() const
{
    constexpr int maxSteps = 8;
    QString code;
    for (const Step &step : steps) {
        const int id4 = step.ingredientID > 0 ? step.ingredientID - 30000 : step.equipmentID - 20000;
        if (step.ingredientID <= 0 && step.equipmentID <= 0)
            continue;
        const QString digits = SysUtil::GetFourDigitsString(id4);
        if (digits.isEmpty() || code.size() == 4 * maxSteps)
            throw DesignError(QString("dish %1 has a step too many, or one with an id out of range").arg(id));
        code += digits;
    }
    return "semi_" + code.leftJustified(4 * maxSteps, '0');
}

int DishConfig::CompareWish(const DishConfig &a, const DishConfig &b)
{
    return a.category - b.category;
}

int DishConfig::CompareRequirement(const DishConfig &a, const DishConfig &b)
{
    const auto rank = [](const DishConfig &dish) {
        const BagItemConfig *book = Game::GDHolder()->GetDishBookByDish(dish.id);
        return book ? book->effectParam3 : 0;
    };
    return rank(a) - rank(b);
}

int DishConfig::CompareOnMenu(const DishConfig &a, const DishConfig &b, const PBViewShop &shop)
{
    const std::vector<int> &possible = shop.dishesPossbileBySkillButNotOnMenu;
    const auto rank = [&](const DishConfig &dish) {
        return std::find(possible.begin(), possible.end(), dish.id) == possible.end();
    };
    return rank(a) - rank(b);
}
