#include "GameDesignHolder.h"
#include "shell/Logger.h"
#include <algorithm>
#include <set>

// The lookups of GameDesignHolder that search: by another field than the id, or through a recipe.
namespace
{
template <class T, class Test> const T *first(const std::vector<T> &records, Test &&test)
{
    const auto found = std::find_if(records.begin(), records.end(), test);
    return found == records.end() ? nullptr : &*found;
}

template <class T, class Test> const T *first(const std::vector<const T *> &records, Test &&test)
{
    const auto found = std::find_if(records.begin(), records.end(), [&](const T *record) { return test(*record); });
    return found == records.end() ? nullptr : *found;
}

template <class T, class Test> const T *first(const Dic<const T *> &dic, Test &&test)
{
    for (const auto &[id, record] : dic)
        if (test(*record))
            return record;
    return nullptr;
}

template <class T, class Test> const T *first(const Dic<std::vector<const T *>> &groups, Test &&test)
{
    for (const auto &[key, group] : groups)
        if (const T *record = first(group, test))
            return record;
    return nullptr;
}

template <class T, class Test> std::vector<const T *> all(const Dic<const T *> &dic, Test &&test)
{
    std::vector<const T *> found;
    for (const auto &[id, record] : dic)
        if (test(*record))
            found.push_back(record);
    return found;
}

template <class T> const std::vector<const T *> &groupOf(const Dic<std::vector<const T *>> &groups, int key)
{
    static const std::vector<const T *> none;
    const auto *group = groups.find(key);
    return group ? *group : none;
}

auto hasId(int id)
{
    return [id](const auto &record) { return record.id == id; };
}

auto hasLevel(int level)
{
    return [level](const auto &record) { return record.level == level; };
}

template <class T> bool contains(const std::vector<T> &list, const T &item)
{
    return std::find(list.begin(), list.end(), item) != list.end();
}

void addOnce(std::vector<int> &list, int id)
{
    if (!contains(list, id))
        list.push_back(id);
}

int idOf(const BagItemConfig *item)
{
    return item ? item->id : 0;
}
} // namespace

const CustomerSpecialBehaviorConfig *GameDesignHolder::GetCustomerSpecialBehavior(int id) const
{
    return customerBehaviorConfDic.get(id);
}

const GameConfig::FAQItem *GameDesignHolder::GetFAQDetail(int id) const
{
    return first(Cfg.faqs, hasId(id));
}

const MainTaskConfig *GameDesignHolder::GetMainTaskConfig(int id) const
{
    return first(Cfg.mainTasks, hasId(id));
}

const DailyTaskConfig *GameDesignHolder::GetDailyTask(int id) const
{
    return first(Cfg.dailyTasks, hasId(id));
}

const UnlockConfig *GameDesignHolder::GetFunctionUnlock(int functionId) const
{
    return first(Cfg.unlocks, hasId(functionId));
}

const UIHelpConfig *GameDesignHolder::GetUIHelpConfig(int id) const
{
    return first(uiHelpDic, hasId(id));
}

const PeopleConfig *GameDesignHolder::GetPeopleConfig(int id) const
{
    if (const PeopleConfig *designed = peopleConfDic.get(id))
        return designed;
    const auto person = townspeople.find(id);
    return person == townspeople.end() ? nullptr : &person->second;
}

void GameDesignHolder::SetTownsperson(PeopleConfig person)
{
    const int id = person.id;
    townspeople[id] = std::move(person);
}

const SkillConfig *GameDesignHolder::GetSkillConfig(int id) const
{
    return first(skillConfDic, hasId(id));
}

const SkillConfig *GameDesignHolder::GetSkillConfig(int type, int level) const
{
    return first(groupOf(skillConfDic, type), hasLevel(level));
}

const SkillConfig *GameDesignHolder::GetDishNecessarySkill(int dishId) const
{
    return first(skillConfDic, [dishId](const SkillConfig &skill) { return contains(skill.dishes, dishId); });
}

const CareerConfig *GameDesignHolder::GetCareerConfig(int category, int level) const
{
    return first(groupOf(careerConfDic, category), hasLevel(level));
}

const ObjectLevelConfig *GameDesignHolder::GetObjectLevelConfig(int id, int level) const
{
    return first(groupOf(levelConfDic, id), hasLevel(level));
}

const ShopLevelConfig *GameDesignHolder::GetShopLevelConfig(int shopId, int level) const
{
    return first(GetShopLevels(shopId), hasLevel(level));
}

const ClothConfig *GameDesignHolder::GetClothConfig(int id, int subIdx) const
{
    return first(groupOf(clothConfDic, id), [subIdx](const ClothConfig &cloth) { return cloth.subIndex == subIdx; });
}

const GameDesignHolder::List<DecoConfig> &GameDesignHolder::GetRoomDecoList(int roomId) const
{
    return groupOf(allRooms, roomId);
}

const GameDesignHolder::List<RoleWishConfig> &GameDesignHolder::GetWishListByCategoy(int category) const
{
    return groupOf(roleWishConfDic, category);
}

const GameDesignHolder::List<ShopLevelConfig> &GameDesignHolder::GetShopLevels(int shopId) const
{
    return groupOf(shopLevelConfDic, shopId);
}

GameDesignHolder::List<ShopConfig> GameDesignHolder::GetAllPlayerShops() const
{
    return all(shopConfDic, [](const ShopConfig &shop) { return shop.bPlayerUse; });
}

GameDesignHolder::List<SkillConfig> GameDesignHolder::GetAllManageSkillLv1() const
{
    List<SkillConfig> skills = allManageSkills;
    std::erase_if(skills, [](const SkillConfig *skill) { return skill->level != 1; });
    return skills;
}

GameDesignHolder::List<DailyTaskConfig> GameDesignHolder::GetAvailableDailyTask() const
{
    List<DailyTaskConfig> tasks;
    for (const DailyTaskConfig &task : Cfg.dailyTasks)
        if (task.IsAvailable())
            tasks.push_back(&task);
    return tasks;
}

GameDesignHolder::List<QueryConfig> GameDesignHolder::GetAllQueryQuestions() const
{
    return all(queryDic, [](const QueryConfig &) { return true; });
}

GameDesignHolder::List<CustomerSpecialBehaviorConfig> GameDesignHolder::GetAllCustomerBehaviorCfg() const
{
    return all(customerBehaviorConfDic, [](const CustomerSpecialBehaviorConfig &) { return true; });
}

GameDesignHolder::List<UIHelpConfig> GameDesignHolder::GetUIHelpItems(int uiFrameId, int tab) const
{
    List<UIHelpConfig> items = groupOf(uiHelpDic, uiFrameId);
    if (tab > 0)
        std::erase_if(items, [tab](const UIHelpConfig *item) { return item->frameTab != tab; });
    return items;
}

std::vector<QString> GameDesignHolder::GetAllCities() const
{
    std::vector<QString> cities;
    QString lines;
    for (const auto &[id, name] : cityNames) {
        cities.push_back(name);
        lines += name + '\n';
    }
    Logger::Log(lines);
    return cities;
}

int GameDesignHolder::GetClothNumber(int gender, int ageType) const
{
    const int start = ClothConfig::MainIndex(gender, ageType, 0);
    return int(std::count_if(clothConfDic.begin(), clothConfDic.end(),
                             [start](const auto &piece) { return piece.first > start && piece.first <= start + 100; }));
}

int GameDesignHolder::GetClothStyleNumber(int id) const
{
    const int total = int(groupOf(clothConfDic, id).size());
    Logger::Log(QString("style for %1 total: %2").arg(id).arg(total));
    return total;
}

// --- Bag items

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetBagItemsByShop(int shopType) const
{
    return all(bagItemsConfDic,
               [shopType](const BagItemConfig &item) { return shopType > 0 && item.shopType == shopType; });
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllDishBookConfig() const
{
    return GetAllBagItemConfigWithCategory(BagItemConfig::dishBook);
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllDishBookConfig(int category) const
{
    List<BagItemConfig> books = GetAllDishBookConfig();
    std::erase_if(books, [&](const BagItemConfig *book) {
        const DishConfig *dish = GetDishConfig(book->effectParam1);
        return !dish || dish->category != category;
    });
    return books;
}

int GameDesignHolder::GetDishBookId(int dishId) const
{
    return idOf(GetDishBookByDish(dishId));
}

const BagItemConfig *GameDesignHolder::GetDishBookByDish(int dishId) const
{
    return FindBagItem(BagItemConfig::dishBook, dishId);
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllDishProficencyBookConfig() const
{
    return GetAllBagItemConfigWithCategory(BagItemConfig::proficiencyBook);
}

const BagItemConfig *GameDesignHolder::GetDishProficencyBookByCategory(int category) const
{
    return FindBagItem(BagItemConfig::proficiencyBook, category);
}

const BagItemConfig *GameDesignHolder::GetIngredientTicket(int ingredientId) const
{
    return FindBagItem(BagItemConfig::ingredientTicket, ingredientId);
}

const BagItemConfig *GameDesignHolder::FindBagItem(int category, int effectParam1) const
{
    return first(bagItemsConfDic, [=](const BagItemConfig &item) {
        return item.category == category && item.effectParam1 == effectParam1;
    });
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllDressConfig(int gender) const
{
    return all(bagItemsConfDic, [gender](const BagItemConfig &item) {
        return item.category == BagItemConfig::dress && item.effectParam3 == gender;
    });
}

const BagItemConfig *GameDesignHolder::GetDressItem(int gender, int category, int id) const
{
    const BagItemConfig *found = nullptr;
    for (const BagItemConfig *item : GetAllDressConfig(gender))
        if (item->effectParam1 == category && item->effectParam2 == id)
            found = item;
    return found;
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllBagItemConfigWithCategory(int c) const
{
    return all(bagItemsConfDic, [c](const BagItemConfig &item) { return item.category == c; });
}

GameDesignHolder::List<BagItemConfig> GameDesignHolder::GetAllFood() const
{
    return all(bagItemsConfDic,
               [](const BagItemConfig &item) { return item.category <= GameConfig::FoodCategory::snack; });
}

int GameDesignHolder::GetBagItemIdByParam(int param) const
{
    return idOf(first(bagItemsConfDic, [param](const BagItemConfig &item) { return item.param == param; }));
}

void GameDesignHolder::SetRegionalFoodEffect(int foodId, int value)
{
    const auto item = std::find_if(Cfg.bagItems.begin(), Cfg.bagItems.end(), hasId(foodId));
    if (item != Cfg.bagItems.end())
        item->effectParam1 = value;
}

// --- Recipes. `visited` ends the walk through half-made products that would contain themselves.

const DishConfig *GameDesignHolder::GetSemiDishConfig(int semiIngredientID) const
{
    return first(dishConfDic, [semiIngredientID](const DishConfig &dish) {
        return dish.bSemiProduct && dish.ingredientForSemiProduct == semiIngredientID;
    });
}

int GameDesignHolder::GetSeimDishForIngredient(int ingredientID) const
{
    const DishConfig *dish = first(dishConfDic, [ingredientID](const DishConfig &candidate) {
        return candidate.ingredientForSemiProduct == ingredientID;
    });
    return dish ? dish->id : 0;
}

int GameDesignHolder::DishOfSemiProduct(const DishConfig::ProductionStep &step) const
{
    const IngredientConfig *ingredient = GetIngredientConfig(step.ingredientID);
    return ingredient && ingredient->kind == IngredientConfig::semiProduct ? GetSeimDishForIngredient(ingredient->id)
                                                                           : 0;
}

bool GameDesignHolder::IsDishContainsIngredient(int dishID, int ingredientID) const
{
    std::set<int> visited;
    const auto walk = [&](const auto &self, int id) -> bool {
        const DishConfig *dish = GetDishConfig(id);
        if (!dish || !visited.insert(id).second)
            return false;
        return first(dish->steps, [&](const DishConfig::ProductionStep &step) {
            return step.ingredientID > 0 && (step.ingredientID == ingredientID || self(self, DishOfSemiProduct(step)));
        });
    };
    return walk(walk, dishID);
}

std::vector<int> GameDesignHolder::GetDishIngredients(int dishId, bool bAddKind0) const
{
    std::vector<int> ids;
    std::set<int> visited;
    const auto walk = [&](const auto &self, int id, bool withBasic) -> void {
        const DishConfig *dish = GetDishConfig(id);
        if (!dish || !visited.insert(id).second)
            return;
        for (const DishConfig::ProductionStep &step : dish->steps) {
            const IngredientConfig *ingredient = GetIngredientConfig(step.ingredientID);
            if (!ingredient || (ingredient->kind == IngredientConfig::basic && !withBasic))
                continue;
            if (ingredient->kind == IngredientConfig::semiProduct)
                self(self, GetSeimDishForIngredient(ingredient->id), false);
            else
                addOnce(ids, ingredient->id);
        }
    };
    walk(walk, dishId, bAddKind0);
    return ids;
}

std::vector<int> GameDesignHolder::GetDishEquipments(int dishId) const
{
    std::vector<int> ids;
    std::set<int> visited;
    const auto walk = [&](const auto &self, int id) -> void {
        const DishConfig *dish = GetDishConfig(id);
        if (!dish || !visited.insert(id).second)
            return;
        for (const DishConfig::ProductionStep &step : dish->steps) {
            const IngredientConfig *ingredient = GetIngredientConfig(step.ingredientID);
            if (ingredient && ingredient->kind == IngredientConfig::basic && ingredient->bStarter)
                addOnce(ids, ingredient->starterEquipment);
            self(self, DishOfSemiProduct(step));
            if (step.equipmentID > 0)
                addOnce(ids, step.equipmentID);
        }
    };
    walk(walk, dishId);
    return ids;
}

GameDesignHolder::List<DishConfig> GameDesignHolder::GetDishesByShop(int shopId) const
{
    List<DishConfig> dishes = all(dishConfDic, [shopId](const DishConfig &dish) {
        return !dish.bSemiProduct && dish.shopID == shopId && dish.bOpen;
    });
    std::stable_sort(dishes.begin(), dishes.end(),
                     [](const DishConfig *a, const DishConfig *b) { return DishConfig::CompareWish(*a, *b) < 0; });
    return dishes;
}

GameDesignHolder::List<DishConfig> GameDesignHolder::GetDishesConfByStep(const DishConfig::ProductionStep &wanted) const
{
    List<DishConfig> dishes;
    for (const auto &[id, dish] : dishConfDic)
        for (const DishConfig::ProductionStep &step : dish->steps)
            if (step.order == wanted.order && step.ingredientID == wanted.ingredientID
                && step.equipmentID == wanted.equipmentID && step.gestureID == wanted.gestureID)
                dishes.push_back(dish);
    return dishes;
}

GameDesignHolder::List<DishConfig> GameDesignHolder::GetIngredientPossibleDishes(int ingredientId) const
{
    List<DishConfig> dishes;
    std::set<int> within; // the products on the way from the ingredient to here
    const auto walk = [&](const auto &self, int ingredient) -> void {
        if (!within.insert(ingredient).second)
            return;
        for (const auto &[id, dish] : dishConfDic)
            for (const DishConfig::ProductionStep &step : dish->steps)
                if (step.ingredientID != ingredient)
                    continue;
                else if (dish->bSemiProduct)
                    self(self, dish->ingredientForSemiProduct);
                else
                    dishes.push_back(dish);
        within.erase(ingredient);
    };
    walk(walk, ingredientId);
    return dishes;
}

// --- Shop levels

int GameDesignHolder::GetShopLevelByExp(int shopId, int exp) const
{
    const List<ShopLevelConfig> &levels = GetShopLevels(shopId);
    for (size_t i = 0; i < levels.size(); ++i)
        if (exp >= levels[i]->exp && (i + 1 == levels.size() || exp < levels[i + 1]->exp))
            return levels[i]->level;
    return 0;
}

int GameDesignHolder::GetShopMaxReputation(int shopId) const
{
    const List<ShopLevelConfig> &levels = GetShopLevels(shopId);
    return levels.empty() ? 0 : levels.back()->exp;
}

int GameDesignHolder::GetShopLevel2UnlockDish(int dishId) const
{
    const DishConfig *dish = GetDishConfig(dishId);
    const ShopLevelConfig *row =
        !dish ? nullptr : first(GetShopLevels(dish->shopID), [dishId](const ShopLevelConfig &r) {
            return contains(r.newRecipes, dishId);
        });
    return row ? row->level : -1;
}

bool GameDesignHolder::IsDishUnlockedInIAPVersion(int dishId) const
{
    const int level = GetShopLevel2UnlockDish(dishId);
    return level > 0 && GetShopLevelConfig(GetDishConfig(dishId)->shopID, level)->newRecipes.front() == dishId;
}
