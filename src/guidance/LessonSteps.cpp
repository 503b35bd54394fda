// What starts lessons, and what moves them on.
#include "AccwizMgr.h"
#include "NewbieGuideMgr.h"
#include "data/DataSysShop.h"
#include "data/company/Shops.h"
#include "data/records/PBViewUser.h"
#include "data/user/staff/Employees.h"
#include "data/world/SandboxWorld.h"
#include "day/BattleMgr.h"
#include "day/BattleState.h"
#include "design/GameDesignHolder.h"
#include "gui/Taps.h"
#include "gui/posters/UIPosterMgr.h"
#include "shell/Game.h"

namespace
{
constexpr int any = -1;
constexpr int firstDay = 52006, takeOut = 52011, bakery = 52026, juicer = 52105, helpList = 52037, storeroom = 53112;
constexpr int firstColleague = 53110, firstQuirk = 60000, training = 52050, buyEquipment = 70003;
constexpr int buyOranges = 52103, buyMilk = 52107, toKitchen = 52009;
constexpr int grill = 22020;

struct Start {
    int lesson;
    Deed deed;
    int id;
    bool (*when)();
};

const Start starts[] = {
    {firstDay, Deed::DayBegan, BattleType_Daily,
     [] {
         return Game::World()->Today() == Sandbox::Date{1, 1, 1};
     }},
    {takeOut, Deed::TakeOutWaits, any, nullptr},
    {52013, Deed::ComboShown, any, nullptr},
    {52027, Deed::FoodBurnt, any, [] { return BattleMgr::Instance->currentShop->type == 40004; }},
};

struct Move {
    int lesson;
    int step; // from 0
    Deed deed;
    int id;
    int to = 0; // beyond the next one, for who is quicker than the lesson
};

constexpr Move moves[] = {
    {firstDay, 4, Deed::HalfMadeReady, 33001},     {firstDay, 7, Deed::DishDone, 52001},
    {firstDay, 9, Deed::GuestWaits, any},          {firstDay, 9, Deed::GuestServed, any, 12},
    {firstDay, 11, Deed::GuestServed, any},        {takeOut, 2, Deed::TakeOutServed, any},
    {bakery, 4, Deed::FoodPassedOn, any},          {juicer, 2, Deed::ApplianceBought, any},
    {buyEquipment, 3, Deed::ApplianceBought, any}, {juicer, 2, Deed::KitchenLeft, any},
    {buyEquipment, 3, Deed::KitchenLeft, any},     {helpList, 0, Deed::HelpOpened, any},
    {storeroom, 2, Deed::ShelfUnlocked, any},      {storeroom, 2, Deed::ShopPagesLeft, any},
};

// While they wait for the player alone, taps on things of such names count.
struct Visit {
    int lesson;
    int step;
    const char *prefix;
};

constexpr Visit visits[] = {{storeroom, 1, "storage_"}, {storeroom, 1, "lockedSt_"}};

// What a step of a dish's training waits for.
bool isTrainingStep(Deed deed, int id)
{
    const DishConfig *dish = Game::GDHolder()->GetDishConfig(BattleState::trainDishID);
    switch (deed) {
    case Deed::HalfMadeReady:
    case Deed::DishDone:
        return true;
    case Deed::FoodRipens:
        return id != grill;
    case Deed::FoodRipe:
        return dish && dish->ratioTimes == id;
    default:
        return false;
    }
}
} // namespace

void NewbieGuideMgr::Learn()
{
    listen(this, Deeds::happened, [this](Deed deed, int id) { OnDeed(deed, id); });
    listen(this, Deeds::used, [this](const QString &name) { CheckNewbieGuide(name, 0); });
    listen(this, Taps::happened, [this](const QString &name) { OnTap(name); });
    listen(this, Lessons::asked, [this](int gid) { ActiveGuides(gid); });
    listen(this, Lessons::hintsAsked, [](int type) { AccwizMgr::Instance().StartAccwiz(type); });
}

void NewbieGuideMgr::Begin(int gid)
{
    if (gid != CurrentNewbieGuideGid && gid != NextNewbieGuideGid && !IsGuideDone(gid))
        ActiveGuides(gid);
}

// What was done already isn't asked for again.
int NewbieGuideMgr::FirstStepOf(int gid)
{
    constexpr int appliance = 22002, afterBuying = 3;
    const PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
    return gid == juicer && shop && DataSysShop::ShopGotEquipment(appliance, *shop) ? afterBuying : 0;
}

bool NewbieGuideMgr::IsSubjectThere(int gid)
{
    constexpr int oranges = 32017, milk = 32031, orangeDrink = 52004;
    const PBViewUser &user = Game::PlayerRecord();
    const PBViewShop *shop = Game::User<UserShops>()->GetViewShopRunByPlayer();
    switch (gid) {
    case bakery:
        return shop && shop->type == GameIds::ShopType::bakery && shop->dishStatics.empty()
            && !DataSysShop::IsShopInDecorating(shop);
    case challengePoster:
        return UIPosterMgr::Instance && UIPosterMgr::Instance->CurrentPosterIdx() == 0;
    case dayCards:
        return user.bUseCardItem;
    case buyOranges: // they may have been bought before the game was closed
        return shop && !DataSysShop::ShopGotIngredient(oranges, *shop);
    case buyMilk:
        return shop && !DataSysShop::ShopGotIngredient(milk, *shop);
    case toKitchen: // until all is done there
        return shop && !shop->IsDishOnMenu(orangeDrink) && !user.NBGStatusDic.contains(juicer);
    case juicer:
        return shop && !shop->IsDishOnMenu(orangeDrink);
    default:
        return true;
    }
}

void NewbieGuideMgr::OnDeed(Deed deed, int id)
{
    for (const Move &move : moves)
        if (move.lesson == CurrentNewbieGuideGid && move.step == ActiveIndex && move.deed == deed
            && (move.id == any || move.id == id))
            return move.to > 0 ? ActivateGuide(move.to) : NextStep();
    const NewbieGuideBlock *step = ActiveNewbieGuide();
    if (CurrentNewbieGuideGid == training && step && step->IsSilent() && isTrainingStep(deed, id))
        return NextStep();

    for (const Start &start : starts)
        if (start.deed == deed && (start.id == any || start.id == id) && (!start.when || start.when()))
            Begin(start.lesson);
    if (deed == Deed::QuirkShown)
        Begin(firstQuirk + id);
    if (deed == Deed::TrainingEnded) {
        FinishWholeGuides();
        bEnable = Game::PlayerRecord().bGuideEnabled;
    }
    if (deed == Deed::Hired && !IsGuideDone(firstColleague)) {
        if (Game::User<UserEmployees>()->GetEmployeeCount() == 2)
            Begin(firstColleague);
        else
            Game::PlayerRecord().NBGStatusDic[firstColleague] = true;
    }
}

void NewbieGuideMgr::OnTap(const QString &name)
{
    if (CheckNewBieGuide(name))
        return;
    for (const Visit &visit : visits)
        if (visit.lesson == CurrentNewbieGuideGid && visit.step == ActiveIndex
            && name.startsWith(QLatin1String(visit.prefix)))
            return NextStep();
}
