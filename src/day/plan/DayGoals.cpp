// The goal of a generated day: what its kitchen can do with what its customers order.
#include "Condition.h"
#include "data/company/Shops.h"
#include "data/company/StaffSkills.h"
#include "data/company/dishes/Recipes.h"
#include "data/records/PBViewUser.h"
#include "day/customers/Customer.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "design/configs/InstanceConfig.h"
#include "engine/Lists.h"
#include "engine/Random.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include <array>
#include <cmath>

using Behavior = Customer::Behavior;
using Effect = GameConfig::ManageSkillEffectType;

namespace
{
struct Measure {
    int comparator;
    int modifier; // what a level of hardness is worth, besides its share
};

Measure measureOf(int standard)
{
    constexpr int atLeast = Condition::biggerEqual, fewerThan = Condition::smaller;
    constexpr Measure notMeasured{-1, 1};
    constexpr std::array<Measure, 14> measures{{
        {atLeast, 1},
        {atLeast, 0},
        {atLeast, 0},
        {atLeast, 0},
        {atLeast, 1},
        {atLeast, 0},
        notMeasured,
        notMeasured,
        {fewerThan, 0},
        {fewerThan, 0},
        {fewerThan, 0},
        notMeasured,
        {atLeast, 0},
        {atLeast, 1},
    }};
    return standard >= 0 && standard < int(measures.size()) ? measures[size_t(standard)] : notMeasured;
}

void log(const char *what, int value)
{
    Logger::Log(QString::fromUtf8(what) + QString::number(value));
}

// Appliances of one type count once.
int kitchenCapacity(const PBViewShop &shop, const std::vector<int> &needed, int time)
{
    const GameDesignHolder &design = *Game::GDHolder();
    std::vector<int> counted;
    int capacity = 0;
    for (const PBViewShopEquipment &appliance : shop.equipments) {
        const ObjectLevelConfig *basic = design.GetObjectLevelConfig(appliance.type, 1);
        const ObjectLevelConfig *level = design.GetObjectLevelConfig(appliance.type, appliance.level);
        if (!Lists::contains(needed, appliance.type) || !basic || basic->productionStepTime <= 0 || !level
            || level->productionStepTime <= 0 || !Lists::addOnce(counted, appliance.type))
            continue;
        const float perRun = float(level->outputCount * level->objectCount);
        capacity += int(std::floor(perRun / level->productionStepTime * float(time)));
    }
    return capacity;
}

// How many steps of a dish use an ingredient or an appliance; those of half-made food, too.
int uses(const DishConfig &dish, int DishConfig::ProductionStep::*part, int id)
{
    int count = 0;
    for (const DishConfig::ProductionStep &step : dish.steps) {
        count += step.*part == id;
        for (const DishConfig::ProductionStep &within : DishConfig::SubSteps(step))
            count += within.*part == id;
    }
    return count;
}

int priceOnMenu(const PBViewShop &shop, int dishId)
{
    int price = 0;
    for (const PBViewDish &dish : shop.dishesOnMenu)
        if (dish.type == dishId)
            price += dish.price;
    return price;
}

// What one ordered dish adds to the goal.
int worth(const DishConfig &dish, int standard, int value1, const PBViewShop &shop)
{
    switch (standard) {
    case InstanceConfig::IPT_CoinsMade:
        return priceOnMenu(shop, dish.id);
    case InstanceConfig::IPT_DishCompleted:
        return dish.id == value1;
    case InstanceConfig::IPT_IngedientUsed:
        return uses(dish, &DishConfig::ProductionStep::ingredientID, value1);
    case InstanceConfig::IPT_EquipUsed:
        return uses(dish, &DishConfig::ProductionStep::equipmentID, value1);
    default:
        return 0;
    }
}

bool isLeftOut(int standard, int behavior)
{
    return standard != InstanceConfig::IPT_EquipUsed
        && (behavior == Behavior::bad || (standard == InstanceConfig::IPT_CoinsMade && behavior == Behavior::noMoney));
}

int sumOfOrders(const InstanceConfig &day, int standard, int value1, int mostDishes, int mostCustomers)
{
    int sum = 0, dishes = 0, served = 0;
    for (const InstanceConfig::CustomerOccurance &customer : day.customers) {
        if (isLeftOut(standard, customer.specialBehavior))
            continue;
        for (const int id : customer.dishesWanted) {
            const DishConfig *dish = Game::GDHolder()->GetDishConfig(id);
            if (++dishes <= mostDishes && dish)
                sum += worth(*dish, standard, value1, *day.curShop);
        }
        if (++served > mostCustomers)
            break;
    }
    return sum;
}

// Skills that change orders make the plan less sure.
float orderSkills(const PBViewShop &shop)
{
    float sum = 0;
    for (const SkillConfig *skill : StaffSkills::ofAble(shop)) {
        if (skill->effectType == Effect::additionalDishOrder)
            sum += skill->effectParam2;
        if (skill->effectType == Effect::dishOrderIntension)
            sum += skill->effectParam1;
    }
    return sum;
}

// Never the last one, but when there is no other.
int drawFrom(const std::vector<int> &ids, BattleRandom &random)
{
    return ids.empty() ? -1 : ids[size_t(random.RandomInt(0, int(ids.size()) - 1))];
}

int drawIngredient(const DishConfig &dish, BattleRandom &random)
{
    const auto isDull = [](int id) { return id == 32038 || (id >= 32115 && id <= 32119); };
    std::vector<int> ids = Game::User<UserRecipes>()->GetIngredientUsedForDish(dish);
    if (ids.size() > 1 && isDull(ids.front()))
        ids.front() = ids[1];
    return drawFrom(ids, random);
}
} // namespace

int InstanceConfig::GetCheckerOperator(int standard)
{
    return measureOf(standard).comparator;
}

int InstanceConfig::GetCheckerValue2Modifier(int standard)
{
    return measureOf(standard).modifier;
}

void InstanceConfig::CalcCheckerForDailyInstance(int standard)
{
    if (customerWishDishCount == 0) // read from its file
        CalcParameters();
    SuccessChecker_1_standard = standard;
    SuccessChecker_1_operator = GetCheckerOperator(standard);
    if (checkerValue1Coef <= 0)
        checkerValue1Coef = GetCheckerAssitValue(standard);
    SuccessChecker_1_value1 = checkerValue1Coef;

    int drawnHardness = 0;
    GetCheckerHardnessModifier(standard, drawnHardness);
    if (checkerHardnessCoef < 0)
        checkerHardnessCoef = drawnHardness;
    const int bonus = checkerHardnessCoef * GetCheckerValue2Modifier(standard);
    const int hardness =
        std::clamp(checkerHardnessCoef + Game::User<UserShops>()->GetInstanceDifficultyModifier(*curShop), 0,
                   GameConfig::checkerHardnessCount - 1);

    int maxCustomer = 0;
    const int reference = GetRefValue2ForChecker(standard, SuccessChecker_1_value1, maxCustomer);
    const int direction = SuccessChecker_1_operator == Condition::biggerEqual ? -1 : 1;
    const float share = float(hardness) * 0.4f / float(GameConfig::checkerHardnessCount);
    int target = reference + int(std::ceil(share * float(direction) * float(reference))) + direction * bonus;
    log("参数2 ", target);
    if (curShop->stars == 0 && standard >= IPT_DishCompleted && standard <= IPT_CustomersServed)
        --target;
    else if (standard == IPT_MaxCombo)
        target = std::max(2, target);
    SuccessChecker_1_value2 = std::max(1, target);

    log("条件标准 ", standard);
    log("操作符号 ", SuccessChecker_1_operator);
    log("参数1 ", SuccessChecker_1_value1);
    log("难度 ", hardness);
    log("参数2 修正后 ", SuccessChecker_1_value2);
}

// A day that is planned anew wants the same as before, unless nobody orders it any more, and is never harder.
void InstanceConfig::KeepGoal(const InstanceConfig &before)
{
    int guests = 0, hardness = 0;
    checkerRandomCoef = before.checkerRandomCoef;
    GetCheckerHardnessModifier(checkerRandomCoef, hardness);
    checkerHardnessCoef = std::max(before.checkerHardnessCoef, hardness);
    if (GetRefValue2ForChecker(checkerRandomCoef, before.checkerValue1Coef, guests) > 0)
        checkerValue1Coef = before.checkerValue1Coef;
}

int InstanceConfig::GetCheckerHardnessModifier(int standard, int &hardness) const
{
    const std::vector<const SkillConfig *> skills = StaffSkills::ofAble(*curShop);
    const bool bHelped = std::any_of(skills.begin(), skills.end(),
                                     [](const SkillConfig *skill) { return skill->effectType == Effect::taskHelper; });
    const int easiest = GameConfig::checkerHardnessCount - 1;
    hardness = std::clamp(easiest - curShop->stars + bHelped, 0, easiest);
    if (hardness == 0 && Random::dice(30))
        hardness = 1;
    return hardness * GetCheckerValue2Modifier(standard);
}

int InstanceConfig::GetRefValue2ForChecker(int standard, int value1, int &maxCustomer) const
{
    const int capacity = kitchenCapacity(*curShop, allTimeConsumingEquipsNeeded4CustomerWish, GetTotalTime());
    int mostDishes = customerWishDishCount;
    maxCustomer = CustomerCount();
    if (capacity <= customerWishDishTotalStepsWithEquipment) {
        const int stepsOfDish =
            customerWishDishCount > 0 ? customerWishDishTotalStepsWithEquipment / customerWishDishCount : 0;
        mostDishes = CustomerCount();
        if (stepsOfDish >= 1) {
            mostDishes = int(std::floor(float(capacity) * 0.9f)) / stepsOfDish;
            const float dishesOfCustomer = float(customerWishDishCount) / float(CustomerCount());
            maxCustomer = int(std::ceil(float(mostDishes) / dishesOfCustomer));
        }
    }

    int value = 0;
    float lessForSkill = 0;
    switch (standard) {
    case IPT_CoinsMade:
        lessForSkill = 0.2f;
        value = sumOfOrders(*this, standard, value1, mostDishes, maxCustomer);
        break;
    case IPT_DishCompleted:
    case IPT_IngedientUsed:
    case IPT_EquipUsed:
        lessForSkill = 0.1f;
        value = sumOfOrders(*this, standard, value1, mostDishes, maxCustomer);
        break;
    case IPT_CustomersServed:
        value = std::min(maxCustomer,
                         int(std::count_if(customers.begin(), customers.end(), [](const CustomerOccurance &customer) {
                             return customer.specialBehavior != Behavior::bad;
                         })));
        break;
    case IPT_MaxCombo:
    case IPT_TotalCombo:
        value = 7;
        break;
    case IPT_SpecialCustomerServed:
        if (const auto found = specialCustomerBehevoirs.find(value1); found != specialCustomerBehevoirs.end())
            value = found->second;
        break;
    case IPT_AngryCustomers:
    case IPT_DishesBurned:
    case IPT_DishDiscard:
        value = 1;
        break;
    }
    if (lessForSkill > 0)
        value = int(std::floor((orderSkills(*curShop) * -lessForSkill + 1) * float(value)));
    log("value2: ", value);
    return value;
}

int InstanceConfig::GetCheckerAssitValue(int standard)
{
    const auto dishConfig = [](int id) { return Game::GDHolder()->GetDishConfig(id); };
    switch (standard) {
    case IPT_DishCompleted:
        return GetDishTypeOfCustomerWantedMost();
    case IPT_IngedientUsed: {
        const DishConfig *dish = dishConfig(GetDishTypeOfCustomerWantedMost());
        return dish ? drawIngredient(*dish, curRandom) : -1;
    }
    case IPT_SpecialCustomerServed: {
        if (specialCustomerBehevoirs.empty())
            return -1;
        const int place = Random::draw(0, int(specialCustomerBehevoirs.size()));
        return std::next(specialCustomerBehevoirs.begin(), place)->first;
    }
    case IPT_EquipUsed: {
        const DishConfig *dish = dishConfig(drawFrom(curShop->GetRealDishesOnMenu(), curRandom));
        return dish ? drawFrom(Game::User<UserRecipes>()->GetEquipmentUsedForDish(*dish), curRandom) : -1;
    }
    default:
        return -1;
    }
}

int InstanceConfig::GetDishTypeOfCustomerWantedMost() const
{
    constexpr int neverAsked = 51043;
    int dish = 0, most = 0;
    for (const auto &[id, count] : allDishesWanted)
        if (id != neverAsked && count > most) {
            dish = id;
            most = count;
        }
    return dish;
}
