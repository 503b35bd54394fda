#include "PediaFrame.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "engine/Lists.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/pieces/BagRows.h"
#include "shell/Game.h"
#include <algorithm>
#include <utility>

static const FrameClass<PediaFrame> pedia(GUIFrameID::PediaFrame);

PediaFrame::PediaFrame(int frameId)
    : GUIFrame(frameId)
{
    Instance = this;
    isModal = true;
    haveShowAnimation = false;
}

PediaFrame::~PediaFrame()
{
    Instance = nullptr;
}

void PediaFrame::RegisterHandlers()
{
    constexpr int howToFindFoods = 8019;
    const auto show = [this](const char *msg, const char *operation) {
        On(msg, [this, operation](const GUIMsg &received) { CallWapperFunction(operation, received._int); });
    };
    show("SwitchPediaTabMsg", "changeType");
    show("ClickShopTypeMsg", "OnSelectedShopType");
    show("ClickDishCategoryFilterMsg", "OnSelectedDishCategoryFilter");
    show("ClickSkillTypeMsg", "OnSelectedFoodRegion");
    show("ShowFAQDetailMsg", "ShowFAQDetail");
    On("HideFAQDetailMsg", [this] { CallWapperFunction("HideFAQDetail"); });
    On("BtnClosePediaMsg", [this] { Close(); });
    On("ViewDishDetailMsg", [this](const GUIMsg &msg) { Mgr().Active(GUIFrameID::ShopCheckDishDetail, msg._int); });
    On("BagClickItemMsg", [this](const GUIMsg &msg) { HandleClickFoodItemMsg(msg._int); });
    On("ShowHow2AddNewMsg", [] { UIUtil::ShowNPCDialog(howToFindFoods, 0); });
}

void PediaFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("changeType", 0);
}

void PediaFrame::HandleClickFoodItemMsg(int food)
{
    if (Game::User()->IsFoodGot(food))
        Mgr().Active(GUIFrameID::CheckFoodFrame, food);
    else
        UIUtil::ShowToast(Texts::Get("sys_hint_notGotYet"));
}

void PediaFrameWrapper::changeType(int tab)
{
    enum Tab { Dishes, Foods, Questions };
    constexpr int firstRegion = 1;
    openType = tab;
    if (tab == Dishes && shops.isEmpty())
        InitShopNew();
    if (tab == Foods && regions.isEmpty()) {
        regions = BagRows::Regions(false);
        OnSelectedFoodRegion(firstRegion);
    }
    if (tab == Questions)
        InitFAQ();
    emit changed();
}

void PediaFrameWrapper::InitShopNew()
{
    for (const auto &[id, shop] : Game::GDHolder()->GetAllShopConfDic())
        if (shop->bPlayerUse)
            shops << CategoryRow{.id = id, .object = "pediaShop" + QString::number(id), .name = shop->Name()};
    if (!shops.isEmpty())
        OnSelectedShopType(shops.first().value<CategoryRow>().id);
}

void PediaFrameWrapper::OnSelectedShopType(int type)
{
    constexpr int all = 0;
    selectedShopType = type;
    std::vector<int> categories;
    for (const DishConfig *dish : Game::GDHolder()->GetDishesByShop(type))
        Lists::addOnce(categories, dish->category);
    kinds = {CategoryRow{.id = all, .name = Texts::Get("word_all")}};
    for (const int category : categories)
        kinds << CategoryRow{.id = category, .name = UIUtil::GetDishCategoryName(category)};
    OnSelectedDishCategoryFilter(all);
}

void PediaFrameWrapper::OnSelectedDishCategoryFilter(int category)
{
    selectedKind = category;
    std::vector<const DishConfig *> chosen;
    for (const DishConfig *dish : Game::GDHolder()->GetDishesByShop(selectedShopType))
        if (category <= 0 || dish->category == category)
            chosen.push_back(dish);
    if (category > 0)
        std::stable_sort(chosen.begin(), chosen.end(), [](const DishConfig *a, const DishConfig *b) {
            return DishConfig::CompareRequirement(*a, *b) < 0;
        });
    std::vector<RowGroup> groups;
    int before = 0;
    for (const DishConfig *dish : chosen) {
        if (dish->category != std::exchange(before, dish->category)) {
            const QString name = UIUtil::GetDishCategoryName(dish->category);
            groups.push_back({.title = category > 0 ? Texts::Get("pedia_easyFirst", {name}) : name});
        }
        const bool isLearned = Game::User()->IsDishLearned(dish->id);
        groups.back().rows << ItemRow{.id = dish->id,
                                      .object = "dish_" + QString::number(dish->id),
                                      .icon = UIUtil::GetDishPicture(dish->id),
                                      .name = dish->Name(),
                                      .ribbon = isLearned ? Texts::Get("banner_learned") : QString()};
    }
    dishes = {groups.begin(), groups.end()};
    emit changed();
}

void PediaFrameWrapper::OnSelectedFoodRegion(int region)
{
    selectedFoodRegion = region;
    foods = BagRows::FoodsOf(region);
    emit changed();
}

void PediaFrameWrapper::InitFAQ()
{
    constexpr int withoutPurchases = 1;
    questions.clear();
    for (const GameConfig::FAQItem &item : Game::GDHolder()->GetAllFAQ())
        if (item.id != withoutPurchases || !Game::IsIAPEnabled())
            questions << ItemRow{.id = item.id, .name = Texts::Get(item.question)};
}

void PediaFrameWrapper::ShowFAQDetail(int id)
{
    if (const GameConfig::FAQItem *item = Game::GDHolder()->GetFAQDetail(id)) {
        question = Texts::Get(item->question);
        answer = Texts::Get(item->answer);
    }
    emit changed();
}

void PediaFrameWrapper::HideFAQDetail()
{
    answer.clear();
    emit changed();
}

#include "moc_PediaFrame.cpp"
