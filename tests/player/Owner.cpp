#include "Owner.h"
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/company/NewShops.h"
#include "data/company/rooms/KitchenPlaces.h"
#include "data/company/rooms/Rooms.h"
#include "data/company/rooms/Storeroom.h"
#include "data/user/cooking/Practice.h"
#include "data/world/SandboxWorld.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"
#include <algorithm>

namespace
{
constexpr int forBadDays = 300; // coins that no errand touches
constexpr double plenty = 1.5; // times the price that one has before one buys what can wait

DataSysUser &user()
{
    return *Game::User();
}

double coins()
{
    return user().viewUser->myCompany.cash;
}

const PBViewShop &shop()
{
    return *user().GetViewShopRunByPlayer();
}

// The month's bills have to be paid too.
bool canSpare(int price, double times = 1)
{
    return coins() - shop().thisMonthDebt - user().GetCompanyTotalSalary() - forBadDays >= price * times;
}

std::vector<const DishConfig *> dishesOffMenu()
{
    std::vector<const DishConfig *> dishes;
    for (int id : user().GetDishPlayerLearnedForShop(shop().type))
        if (!shop().IsDishOnMenu(id) && !shop().IsDishFoceOffMenu(id))
            dishes.push_back(Game::GDHolder()->GetDishConfig(id));
    return dishes;
}

QString gifts()
{
    if (!user().viewUser->bSignIn || !user().IsAnySignInOrNBReward2Get())
        return {};
    return R"(tap SignInRewardMsg
        wait 1
        perhaps btn_signIn
        perhaps Adv2DoubleSignInCancelMsg
        calm
        perhaps newOwner_1
        calm
        perhaps BtnCloseEventMsg)";
}

// One reward a visit.
QString rewardOf(const char *tab)
{
    return QString("tap ClickTaskMsg\nwait 1\ntap %1\ntap btn_go\ncalm\nperhaps BtnCloseDailyTaskMsg").arg(tab);
}

QString tasks()
{
    const auto goals = user().GetCurrentMainTasks();
    if (user().GetDailyTaskNumberReady2GetReward() > 0)
        return rewardOf("tasks_daily");
    if (std::any_of(goals.begin(), goals.end(), [](const MainTaskConfig *goal) {
            return user().IsMainTaskDone(*goal) && !user().IsMainTaskRewardGot(goal->id);
        }))
        return rewardOf("tasks_main");
    if (user().GetAchievementNumberReady2GetRewardByTab(1) > 0)
        return rewardOf("tasks_work");
    return user().GetAchievementNumberReady2GetRewardByTab(2) > 0 ? rewardOf("tasks_life") : QString();
}

// For the first dish that lacks something, what can be had today.
QString marketFor(const IngredientConfig &ingredient)
{
    return QString(R"(tap mf_tab1
        wait 1
        seek %1
        tap %1
        tap btn_max_bg
        tap btn_add2cart_bg
        tap btn_confirmBuy_bg
        calm
        perhaps BarginCloseMsg
        calm
        tap mf_tab3)")
        .arg(ingredient.name);
}

QString ingredientsForNewDish()
{
    for (const DishConfig *dish : dishesOffMenu())
        for (int id : user().GetIngredientUsedForDish(*dish)) {
            const IngredientConfig *ingredient = Game::GDHolder()->GetIngredientConfig(id);
            if (ingredient && ingredient->Consumable() && !DataSysShop::ShopGotIngredient(id, shop())
                && Storeroom::IsInSeason(id) && DataSysShop::GetShopIdleStorageGrid(shop()) > 0
                && canSpare(10 * Storeroom::Capacity(shop())))
                return marketFor(*ingredient);
        }
    return {};
}

// The kitchen shows at once what the first of them lacks.
QString kitchenOf(const DishConfig &dish, const QString &steps)
{
    const QString choose = &dish == dishesOffMenu().front()
        ? QString()
        : QString("seek AvailableDishItem_%1\ntap AvailableDishItem_%1").arg(dish.id);
    return QString("tap btn_kitchen\nwait 1\n%1\n%2\nwait 1\ntap CloseUIMsg").arg(choose, steps);
}

QString applianceForNewDish()
{
    for (const DishConfig *dish : dishesOffMenu())
        for (int id : user().GetEquipmentUsedForDish(*dish)) {
            const ObjectLevelConfig *level = Game::GDHolder()->GetObjectLevelConfig(id, 1);
            if (!shop().GotEquipment(id) && level && level->shopLevel <= shop().level && canSpare(level->upgradeCost))
                return kitchenOf(*dish, QString("tap need_%1\ntap btn_buy_equip_bg\ntap btn_confirm").arg(id));
        }
    return {};
}

bool hasPlaceFor(const IngredientConfig &ingredient)
{
    const int kind = KitchenPlaces::KindIn(ingredient, shop().type);
    return kind > 0 && Storeroom::IsInSeason(ingredient.id)
        && !KitchenPlaces::At(shop(), KitchenPlaces::NextFree(shop(), kind));
}

QString placeForNewDish()
{
    for (const DishConfig *dish : dishesOffMenu())
        for (int id : user().GetIngredientUsedForDish(*dish))
            if (DataSysShop::ShopGotIngredient(id, shop()) && !DataSysShop::ShopIngredientReady(id, shop())
                && hasPlaceFor(*Game::GDHolder()->GetIngredientConfig(id)))
                return kitchenOf(
                    *dish, QString("tap need_%1\ntap %2").arg(id).arg(Game::GDHolder()->GetIngredientConfig(id)->name));
    return {};
}

QString fullShelves()
{
    const int price = Storeroom::Coins(Storeroom::GapsForCoins(shop())) + Storeroom::ErrandFee(shop());
    if (!shop().IsAnyStorageLow() || !canSpare(price))
        return {};
    return R"(tap BtncheckShopDetailMsg
        tap shopTab3
        tap ShopBuyAllFullNormalMsg
        tap btn_confirm
        wait 1
        tap BtnCloseShopMsg)";
}

QString moreShelves()
{
    const bool isFull = DataSysShop::GetShopIdleStorageGrid(shop()) == 0;
    return isFull && !dishesOffMenu().empty() ? R"(tap BtncheckShopDetailMsg
        tap shopTab3
        seek lockedSt_1
        tap lockedSt_1
        seek UnlockStorageMsg
        tap UnlockStorageMsg
        tap btn_confirm
        wait 4
        calm
        tap BtnCloseShopMsg)"
                                              : QString();
}

QString notice()
{
    if (!user().viewUser->bRecruit || !user().CanGetMoreEmployee() || !canSpare(user().GetSearchNewEmployeeCost())
        || !user().IsLastSearchCoolDown())
        return {};
    return R"(tap mf_tab2
        wait 1
        tap TryNewEmployeeMsg
        wait 1
        tap payRecruit
        perhaps btn_confirm
        calm
        tap mf_tab3)";
}

// For diamonds, or for some adverts each day.
QString colleague()
{
    const auto &applicants = user().viewUser->searchNewEmployeeResult;
    if (applicants.empty() || user().IsLastSearchCoolDown() || !user().CanGetMoreEmployee()) // or they have left
        return {};
    const auto priceOf = [](const GoodsItem &one) {
        const PeopleConfig *person = Game::GDHolder()->GetPeopleConfig(one.type);
        return person ? person->GetSignContractPrice() : 0;
    };
    const auto &cheapest = *std::min_element(applicants.begin(), applicants.end(),
                                             [&](const auto &a, const auto &b) { return priceOf(a) < priceOf(b); });
    if (user().IsPlayerEmployee(cheapest.type))
        return {};
    const QString hire = priceOf(cheapest) <= user().viewUser->mana
        ? "tap payHire\nperhaps btn_confirm"
        : "tap advHire\nwait 4\ncalm\nperhaps advHire\nwait 4\ncalm\nperhaps advHire\nwait 4";
    return QString(R"(tap mf_tab2
        wait 1
        tap TryNewEmployeeMsg
        wait 1
        tap applicant_%1/hireBtn
        %2
        calm
        perhaps CloseHireMsg
        perhaps BtnCloseSearchResultMsg
        calm
        tap mf_tab3)")
        .arg(cheapest.type)
        .arg(hire);
}

QString betterAppliance()
{
    for (const PBViewShopEquipment &owned : shop().equipments) {
        const ObjectLevelConfig *next = Game::GDHolder()->GetObjectLevelConfig(owned.type, owned.level + 1);
        const EquipmentConfig *config = Game::GDHolder()->GetEquipConfig(owned.type);
        if (next && next->shopLevel <= shop().level && canSpare(next->upgradeCost, plenty))
            return QString(R"(tap btn_kitchen
                wait 1
                tap %1
                tap btn_buy_equip_bg
                tap btn_confirm
                wait 1
                tap CloseUIMsg)")
                .arg(config->uiName);
    }
    return {};
}

QString furniture()
{
    const DecoConfig *piece = user().viewUser->bRoomDeco ? Rooms::NextPiece() : nullptr;
    if (!piece || !canSpare(piece->cost, plenty))
        return {};
    return QString(R"(tap mf_tab5
        wait 1
        tap room_%1
        wait 1
        tap BuyDecoMsg
        perhaps btn_confirm
        calm
        tap mf_tab3)")
        .arg(piece->room);
}

QString newShop()
{
    constexpr int toBegin = 1500; // its first stock and appliances
    const auto missing = NewShops::Missing();
    const auto next = std::find_if(missing.begin(), missing.end(),
                                   [](const ShopConfig *type) { return NewShops::IsReady(type->id); });
    if (next == missing.end() || !canSpare((*next)->newShopCost + toBegin))
        return {};
    return QString(R"(tap mf_tab2
        wait 1
        seek newShop_%1
        tap newShop_%1
        calm
        tap ConfirmShopTypeMsg
        wait 1
        tap btn_confirm
        calm
        perhaps btn_confirm
        calm
        tap mf_tab3)")
        .arg((*next)->id);
}

// The youngest shop grows fastest under the owner's own hands.
QString youngestShop()
{
    const auto &shops = user().viewUser->myCompany.allShops;
    const auto least =
        std::min_element(shops.begin(), shops.end(), [](const auto &a, const auto &b) { return a->level < b->level; });
    if (shop().level < 20 || least->get() == &shop() || DataSysShop::IsShopInDecorating(least->get()))
        return {};
    return QString(R"(tap mf_tab2
        wait 1
        seek shop_%1
        tap shop_%1
        tap BtnRunBySelfMsg
        wait 1
        tap BtnCloseCheckShopMsg
        calm
        tap mf_tab3)")
        .arg(least - shops.begin() + 1);
}

QString practice()
{
    for (const auto &learned : user().viewUser->myRole.dishesLearned) {
        const DishConfig &dish = *Game::GDHolder()->GetDishConfig(learned.dishId);
        const BagItemConfig *book = Practice::BookFor(dish);
        if (book && dish.shopID == shop().type && Practice::MostBooks(dish, *book) > 0)
            return QString(R"(tap ViewLearnedDishesMsg
                wait 1
                tap dishType_%2
                wait 1
                seek dish_%1
                tap dish_%1
                wait 1
                tap LevelUpMsg
                wait 1
                tap btn_max_bg
                tap useItemConfirmMsg
                tap btn_confirm
                calm
                perhaps BtnCloseCheckDishDetailMsg
                wait 1
                perhaps BtnCloseLearnedDishesMsg)")
                .arg(dish.id)
                .arg(dish.category);
    }
    return {};
}

QString journey()
{
    if (!user().viewUser->bDailyTasks || user().IsTraveling() || !canSpare(user().GetTravelCost(), plenty))
        return {};
    return R"(tap mf_tab4
        wait 1
        tap ViewFoodExpMsg
        tap ClickTravelMsg
        tap btn_confirm
        calm
        perhaps BtnCloseEventMsg
        tap mf_tab3)";
}
} // namespace

QString Owner::NextErrand()
{
    if (std::exchange(m_day, Game::World()->Today().day) != Game::World()->Today().day)
        m_tried.clear();
    for (const auto errand :
         {gifts, tasks, newShop, ingredientsForNewDish, applianceForNewDish, placeForNewDish, moreShelves, fullShelves,
          betterAppliance, furniture, notice, colleague, practice, journey, youngestShop})
        if (const QString steps = errand(); !steps.isEmpty() && m_tried.insert(steps).second)
            return steps;
    return {};
}

std::set<QString> Owner::Possessions()
{
    std::set<QString> all;
    const DataSysUser &owner = *Game::User();
    for (const auto &dish : owner.viewUser->myRole.dishesLearned)
        all.insert("dish " + Game::GDHolder()->GetDishConfig(dish.dishId)->Name());
    for (const auto &cafe : owner.viewUser->myCompany.allShops) {
        all.insert(QString("%1 level %2").arg(cafe->type).arg(cafe->level));
        all.insert(QString("%1 star %2").arg(cafe->type).arg(cafe->stars));
        for (const auto &owned : cafe->equipments)
            all.insert(QString("%1 %2").arg(Game::GDHolder()->GetEquipConfig(owned.type)->uiName).arg(owned.level));
    }
    for (const auto &one : owner.viewUser->myCompany.allEmployees)
        all.insert(QString("colleague %1").arg(one->characterId));
    all.insert(QString("room %1 piece %2").arg(owner.viewUser->currentRoomIdx).arg(owner.viewUser->currentRoomDecoIdx));
    return all;
}

QString Owner::Diary()
{
    const PBViewUser &owner = *Game::User()->viewUser;
    const std::set<QString> had = std::exchange(m_had, Possessions());
    QStringList news;
    std::set_difference(m_had.begin(), m_had.end(), had.begin(), had.end(), std::back_inserter(news));
    QStringList levels;
    int debt = 0;
    for (const auto &cafe : owner.myCompany.allShops) {
        levels += QString("%1*%2").arg(cafe->level).arg(cafe->stars);
        debt += cafe->thisMonthDebt;
    }
    const Sandbox::Date today = Game::World()->Today();
    return QString("%1.%2.%3 %4 %5 %6 %7 %8 %9 %10")
        .arg(today.year)
        .arg(today.month)
        .arg(today.day)
        .arg(owner.myCompany.cash, 8)
        .arg(debt, 6)
        .arg(owner.mana, 5)
        .arg(owner.stemina, 3)
        .arg(levels.join(' '), 6)
        .arg(shop().GetRealCountOfDishesOnMenu(), 3)
        .arg(had.empty() ? QString() : news.join(", "));
}
