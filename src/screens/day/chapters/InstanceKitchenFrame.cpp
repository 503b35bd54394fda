#include "InstanceKitchenFrame.h"
#include "InstancesBrowserFrame.h"
#include "data/Texts.h"
#include "data/company/Shops.h"
#include "data/records/PBViewUser.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/UIScreen.h"
#include "gui/frames/ids/Day.h"
#include "gui/frames/ids/Shop.h"
#include "gui/pieces/Rows.h"
#include "shell/Game.h"
#include "shell/Logger.h"
#include <cmath>

static const FrameClass<InstanceKitchenFrame> instanceKitchen(GUIFrameID::InstanceKitchenFrame);
static const FrameClass<KitchenItemUpgradeFrame> kitchenItemUpgrade(GUIFrameID::KitchenItemUpgradeFrame);

InstanceKitchenFrame::InstanceKitchenFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    needResBarType = eNeed;
}

void InstanceKitchenFrame::RegisterHandlers()
{
    On("BtnCloseInstanceKitchenMsg", [this] { Close(); });
    On("BtnUpgradeKitchenItemMsg",
       [this](const GUIMsg &msg) { HandleUpgradeKitchenItemMsg(msg._int, msg._float, msg._string); });
}

void InstanceKitchenFrame::HandleUpgradeKitchenItemMsg(int id, float level, const QString &name)
{
    KitchenItemUpgradeFrame::instance->Show(id, int(std::floor(level)), name);
}

KitchenItemUpgradeFrame::KitchenItemUpgradeFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    instance = this;
}

KitchenItemUpgradeFrame::~KitchenItemUpgradeFrame()
{
    instance = nullptr;
}

void KitchenItemUpgradeFrame::Show(int id, int level, const QString &name)
{
    curLevelConfig = Game::GDHolder()->GetObjectLevelConfig(id, level);
    nextLevelConfig = Game::GDHolder()->GetObjectLevelConfig(id, level + 1);
    if (!curLevelConfig || !nextLevelConfig)
        return;
    Logger::Log(QStringLiteral("upgrade %1 to level %2 cost $%3, confirm?")
                    .arg(name)
                    .arg(level + 1)
                    .arg(nextLevelConfig->upgradeCost));
    itemName = name;
    Mgr().Active(ID());
}

void KitchenItemUpgradeFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("Refresh");
}

void KitchenItemUpgradeFrame::RegisterHandlers()
{
    On("BtnCloseKitchenItemUpgradeMsg", [this] { Close(); });
    On("BtnConfirmKitchenItemUpgradeMsg", [this] { Close(); }); // upgrades aren't sold here yet
}

void InstanceKitchenWrapper::componentComplete()
{
    QQuickItem::componentComplete();
    const InstanceConfig *day = InstancesBrowserFrame::Instance->SelectedInstanceConfig();
    if (!day)
        return;
    const GameDesignHolder &design = *Game::GDHolder();
    for (const PBViewDish &dish : day->dishes)
        if (const DishConfig *config = design.GetDishConfig(dish.type))
            prices.append(ItemRow{.id = dish.type,
                                  .icon = UIUtil::GetDishPicture(dish.type),
                                  .name = config->Name(),
                                  .price = dish.price});
    if (const PBViewShop *shop = Game::User<UserShops>()->GetShopByType(day->shopType)) {
        for (const PBViewShopEquipment &one : shop->equipments)
            if (const EquipmentConfig *config = design.GetEquipConfig(one.type))
                AddKitchenItem(config->Name(), one.level, one.type, UIUtil::GetEquipPicture(one.type));
        for (const PBViewShopIngedient &one : shop->ingredients)
            if (const IngredientConfig *config = design.GetIngredientConfig(one.type))
                AddKitchenItem(config->Name(), one.level, one.type, UIUtil::GetIngredientPicture(one.type));
    }
    emit changed();
}

void InstanceKitchenWrapper::AddKitchenItem(const QString &name, int level, int id, const QString &icon)
{
    const bool canGrow = Game::GDHolder()->GetObjectLevelConfig(id, level + 1);
    items.push_back({name, id, level, canGrow});
    const QString grow = canGrow ? ' ' + Texts::Get("upgrade") : QString();
    kitchenItems.append(
        ItemRow{.id = id, .icon = icon, .name = name, .note = UIUtil::GetShortLevelString(level) + grow});
}

void InstanceKitchenWrapper::Upgrade(int index) const
{
    const KitchenItem &item = items.at(size_t(index));
    if (!item.canGrow) {
        Logger::Log(item.name + " reaches max level");
        return;
    }
    GUIMsg upgrade("BtnUpgradeKitchenItemMsg");
    upgrade._int = item.id;
    upgrade._float = float(item.level);
    upgrade._string = item.name;
    Game::GUIFrameMgr()->GUIMsgMgr().SendMsg(upgrade);
}

void KitchenItemUpgradeWrapper::Refresh()
{
    const KitchenItemUpgradeFrame &frame = *KitchenItemUpgradeFrame::instance;
    const ObjectLevelConfig *now = frame.curLevelConfig;
    const ObjectLevelConfig *next = frame.nextLevelConfig;
    if (!now || !next)
        return;
    itemName = frame.itemName;
    level = Texts::Get("upgrade_level",
                       {UIUtil::GetShortLevelString(now->level), UIUtil::GetShortLevelString(next->level)});
    cost = Texts::Get("upgrade_cost", {QString::number(next->upgradeCost)});
    effect.clear();
    const auto add = [this](const char *change, double before, double after) {
        if (after > 0)
            effect << Texts::Get(change, {QString::number(int(before)), QString::number(int(after))});
    };
    add("upgrade_output", now->outputCount, next->outputCount);
    add("upgrade_count", now->objectCount, next->objectCount);
    add("upgrade_price", now->basePrice, next->basePrice);
    add("upgrade_time", double(now->productionStepTime), double(next->productionStepTime));
    emit changed();
}

#include "moc_InstanceKitchenFrame.cpp"
