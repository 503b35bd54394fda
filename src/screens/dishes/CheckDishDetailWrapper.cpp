#include "CheckDishDetailFrame.h"
#include "DishSteps.h"
#include "data/DataSysShop.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/pieces/DishNeeds.h"
#include "gui/pieces/Rows.h"
#include "screens/home/BuildState.h"
#include "screens/shop/browser/ShopBrowserFrame.h"
#include "shell/Game.h"

namespace
{
// The shop that the player has in mind: the one looked at, the one that is open, or the home's.
const PBViewShop *shopFor(const DishConfig &dish)
{
    const GUIFrameMgr &frames = *Game::GUIFrameMgr();
    const PBViewShop *shop =
        frames.IsActive(GUIFrameID::ShopBrowserFrame) ? ShopBrowserFrame::currentSelectedShop : DataSysShop::Current();
    return shop && shop->type == dish.shopID ? shop : nullptr;
}

QString unlockOf(const DishConfig &dish)
{
    const GameDesignHolder &design = *Game::GDHolder();
    const int level = design.GetShopLevel2UnlockDish(dish.id);
    const bool isLearnedThere = level > 0 && (!Game::IsIAPEnabled() || design.IsDishUnlockedInIAPVersion(dish.id));
    return isLearnedThere ? Texts::Get("dish_unlockAt", {QString::number(level)})
                          : Texts::Get("dishDetail_inBookStore");
}

FigureRow figure(const char *object, const char *icon, const QString &value, const char *label)
{
    return {.object = object, .icon = icon, .value = value, .label = Texts::Get(label)};
}
} // namespace

void CheckDishDetailWrapper::RefreshUI()
{
    const CheckDishDetailFrame &frame = *CheckDishDetailFrame::instance;
    if (!frame.dishCfg)
        return;
    const DishConfig &dish = *frame.dishCfg;
    const Sandbox::DishLearned *learned = frame.LearnStatus();
    const ShopConfig *shop = Game::GDHolder()->GetShopConfig(dish.shopID);
    name = dish.Name();
    icon = UIUtil::GetDishPicture(dish.id);
    tint = UIUtil::GetRarenessColor(dish.rareness);
    kind = UIUtil::GetDishCategoryName(dish.category) + (shop ? " · " + shop->Name() : QString());
    desc = Texts::Get("dishDesc_" + QString::number(dish.id));
    unlock = unlockOf(dish);
    steps = DishSteps::Of(dish);
    needs = DishNeeds::Of(dish.id, learned ? DataSysShop::ShopFor(dish) : nullptr);
    level = -1;
    prices = {figure("basePrice", "Atlas/Common/coin", QString::number(dish.GetDishOriginalPrice()), "dish_basePrice")};
    const bool isInHandbook = Game::GUIFrameMgr()->IsActive(GUIFrameID::PediaFrame);
    const bool isAtHome = BuildState::Active();
    canTrain = learned && isAtHome;
    canPractise = learned && isAtHome && !isInHandbook;
    if (learned && !isInHandbook)
        ShowSkill(dish, *learned);
    emit changed();
}

void CheckDishDetailWrapper::ShowSkill(const DishConfig &dish, const Sandbox::DishLearned &learned)
{
    const PBViewShop *shop = shopFor(dish);
    const int stars = shop ? shop->stars : 0;
    const int base = dish.GetDishOriginalPrice();
    level = GameConfig::GetDishProficencyLevel(learned.proficiency);
    const int next = GameConfig::GetNextProficencyLevelValue(level + 1);
    progress = next > 0 ? double(learned.proficiency) / next : 1;
    points = next > 0 ? QString("%1/%2").arg(learned.proficiency).arg(next) : QStringLiteral("MAX");
    levelText = Texts::Get("dish_ProficencyLevel") + ' ' + QString::number(level + 1);
    if (const int bonus = Game::User()->GetDishLevelModifierByEmployee(dish.id); bonus > 0)
        levelText += " +" + QString::number(bonus);
    prices << figure("skillPrice", "Atlas/Common/icon_item_recipe", "+" + QString::number(level), "dish_skillPrice")
           << figure("starPrice", "Atlas/Common/star", "+" + QString::number(stars), "dish_starPrice")
           << figure("price", "Atlas/Common/icon_dish", QString::number(base + level + stars), "dish_price");
}

void CheckDishDetailWrapper::ShowSteps(int wanted)
{
    tab = wanted;
    emit changed();
}

void CheckDishDetailWrapper::ShowUseLevelUpItem()
{
    reading = true;
    RefreshUseItem();
}

void CheckDishDetailWrapper::RefreshUseItem()
{
    const CheckDishDetailFrame &frame = *CheckDishDetailFrame::instance;
    const Sandbox::DishLearned *learned = frame.LearnStatus();
    if (!frame.item2Use || !learned)
        return;
    const BagItemConfig &book = *frame.item2Use;
    const int held = Game::User()->viewUser->GetItemInBagCount(book.id);
    const int gain = frame.itemCount2Use * book.effectParam2;
    const int after = GameConfig::GetDishProficencyLevel(learned->proficiency + gain);
    bookIcon = book.Picture();
    bookName = book.Name();
    count = frame.itemCount2Use;
    most = frame.MostBooks();
    bookUse =
        Texts::Get("dishDetail_useBookDetail", {QString::number(count), QString::number(held), QString::number(gain)});
    bookEffect = Texts::Get("dishDetail_useBookEffect",
                            {QString::number(learned->proficiency + gain), QString::number(after + 1)});
    if (after >= GameConfig::GetMaxProficencyLevel())
        bookEffect += UIUtil::Highlighted(Texts::Get("max2"));
    emit bookChanged();
}

void CheckDishDetailWrapper::HideUseLevelUpItem()
{
    reading = false;
    emit bookChanged();
}

void CheckDishDetailWrapper::PlayLevelUpEffect()
{
    emit improved();
}
