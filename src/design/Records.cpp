#include "GameDesignHolder.h"
#include "design/configs/BodyParts.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"

// Member functions of the small design records.
namespace
{
QString nameFrom(const char *prefix, int id)
{
    return StringResMgr::GetMutiText(prefix + QString::number(id));
}
} // namespace

// --- Kitchen and shops

QString IngredientConfig::Name() const
{
    return nameFrom("ingredients_", id);
}

QString EquipmentConfig::Name() const
{
    return nameFrom("equip_", id);
}

QString ObjectLevelConfig::Name() const
{
    return nameFrom("obj_", id);
}

QString ShopConfig::Name() const
{
    return nameFrom("shop_", id);
}

QString ShopConfig::Desc() const
{
    return nameFrom("shopDesc_", id);
}

QString OperationConfig::Name() const
{
    return nameFrom("shopBffName_", id);
}

QString OperationConfig::Effect() const
{
    const QString sentence = StringResMgr::GetMutiText(effectDesc);
    if (effectType == passersBy || effectType == reputation)
        return StringResMgr::Format(sentence, {QString::number(int(effectValue * 100))});
    if (effectType == guests)
        return StringResMgr::Format(sentence, {QString::number(int(effectValue))});
    return sentence;
}

QString OperationConfig::Offer() const
{
    const bool bringsGuests = effectType == passersBy || effectType == guests;
    return bringsGuests ? StringResMgr::Format(StringResMgr::GetMutiText("shopEffect_higherGoal"), {Effect()})
                        : Effect();
}

// --- People

void PeopleConfig::InitBodyParam()
{
    bodyParam = rolePartsNew::LookOf(rawBodyParts);
}

void PeopleConfig::InitDishes()
{
    for (size_t i = 0; i < dishes.size(); ++i)
        dishesLearned.push_back({.dishId = dishes[i], .proficiency = dishExps.at(i)});
}

const Sandbox::DishLearned *PeopleConfig::GetDishLearnStatus(int dishId) const
{
    for (const Sandbox::DishLearned &dish : dishesLearned)
        if (dish.dishId == dishId)
            return &dish;
    return nullptr;
}

Sandbox::DishLearned *PeopleConfig::GetDishLearnStatus(int dishId)
{
    return const_cast<Sandbox::DishLearned *>(std::as_const(*this).GetDishLearnStatus(dishId));
}

const Sandbox::DishLearned *PeopleConfig::GetRandomDish() const
{
    return dishesLearned.empty() ? nullptr : &dishesLearned[Random::draw(0, int(dishesLearned.size()))];
}

namespace
{
template <class Test> int cookScore(const PeopleConfig &people, Test &&test)
{
    int score = 0;
    for (const Sandbox::DishLearned &learned : people.dishesLearned)
        if (const DishConfig *dish = Game::GDHolder()->GetDishConfig(learned.dishId); dish && test(*dish))
            score += DishConfig::GetDishCookScore(learned.proficiency);
    return score;
}
} // namespace

int PeopleConfig::GetTotalCookScore() const
{
    return cookScore(*this, [](const DishConfig &) { return true; });
}

int PeopleConfig::GetShopCookScore(int shopType) const
{
    return cookScore(*this, [shopType](const DishConfig &dish) { return dish.shopID == shopType; });
}

int PeopleConfig::GetCategoryCookScore(int category) const
{
    return cookScore(*this, [category](const DishConfig &dish) { return dish.category == category; });
}

int PeopleConfig::GetSignContractPrice() const
{
    if (quality == 0 || !bCanSearch)
        return 0;
    return Game::IsIAPEnabled() ? (1 << quality) * 100 : quality * 300;
}

int PeopleConfig::GetSignAdvTimes() const
{
    return bCanSearch ? quality * 6 : 0;
}

QString PeopleConfig::GetSkillNames() const
{
    QString names;
    for (size_t i = 0; i < skills.size(); ++i)
        if (const SkillConfig *skill = Game::GDHolder()->GetSkillConfig(skills[i], 1))
            names += skill->Name() + (i + 1 < skills.size() ? "\n" : "");
    return names;
}

QString SkillConfig::Name() const
{
    return nameFrom("skill_", type);
}

QString SkillConfig::EffectDesc() const
{
    return nameFrom("skillDesc_", type);
}

int SkillConfig::GetSkillUpgradeCost() const
{
    return level * (Game::IsIAPEnabled() ? 20 : 100);
}

// --- Tasks

QString TaskConfig::Name() const
{
    return StringResMgr::GetMutiText(name);
}

QString TaskConfig::Desc() const
{
    return StringResMgr::GetMutiText(desc);
}

int TaskConfig::RewardCount() const
{
    return Game::IsIAPEnabled() ? rewardCount4IAP : rewardCount;
}

QString AchievementConfig::Name() const
{
    return nameFrom("achieve_", id);
}
