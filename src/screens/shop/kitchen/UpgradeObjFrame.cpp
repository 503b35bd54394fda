#include "UpgradeObjFrame.h"
#include "LevelChanges.h"
#include "data/PlayerEvents.h"
#include "data/Texts.h"
#include "data/company/rooms/Storage.h"
#include "data/records/PBViewUser.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "gui/DebugAction.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Shop.h"
#include "screens/shop/browser/ShopBrowserFrame.h"
#include "shell/Game.h"

static const FrameClass<UpgradeObjFrame> upgradeObject(GUIFrameID::UpragdeObjFrame);

static const DebugAction appliance{"Shops",
                                   "Better appliance",
                                   [](const QString &typed) {
                                       const PBViewShop *shop = ShopBrowserFrame::ShownOrRun();
                                       const int id = typed.toInt();
                                       if (!shop || !shop->GotEquipment(id))
                                           return;
                                       UpgradeObjFrame::instance->SetObjectInfo(id, shop->HasEquipment(id));
                                       Game::GUIFrameMgr()->Active(GUIFrameID::UpragdeObjFrame);
                                   },
                                   {.typed = "22001"}};

UpgradeObjFrame::UpgradeObjFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    instance = this;
}

UpgradeObjFrame::~UpgradeObjFrame()
{
    instance = nullptr;
}

void UpgradeObjFrame::SetObjectInfo(int id, int curLv)
{
    currentLvCfg = Game::GDHolder()->GetObjectLevelConfig(id, curLv);
    nextLvCfg = Game::GDHolder()->GetObjectLevelConfig(id, curLv + 1);
}

void UpgradeObjFrame::RegisterHandlers()
{
    On("BtnCloseUpgradeMsg", [this] { Close(); });
    On("BtnDoUpgradeMsg", [this] { HandleBtnStartMsg(); });
}

void UpgradeObjFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("RefreshUI");
}

void UpgradeObjFrame::HandleBtnStartMsg()
{
    Close();
    PBViewShop *shop = ShopBrowserFrame::ShownOrRun();
    if (!nextLvCfg)
        return UIUtil::ShowToast(Texts::Get("sys_hint_maxLevel"));
    if (shop && Game::User<UserStorage>()->UpgradeEquipment(nextLvCfg->objectID, nextLvCfg->level, *shop))
        PlayerEvents::shop();
}

void UpgradeObjWrapper::RefreshUI()
{
    const UpgradeObjFrame &frame = *UpgradeObjFrame::instance;
    const PBViewShop *shop = ShopBrowserFrame::ShownOrRun();
    const ObjectLevelConfig *now = frame.currentLvCfg;
    const ObjectLevelConfig *next = frame.nextLvCfg;
    if (!now)
        return;
    const bool isStorage = now->objectID == GameConfig::storageObjectId;
    title = now->Name();
    icon = isStorage ? "Atlas/Common/icon_storage" : UIUtil::GetEquipPicture(now->objectID);
    level = UIUtil::GetLevelString(now->level);
    changes = next ? LevelChanges(*now, *next) : QStringList();
    price = next ? next->upgradeCost : -1;
    reached = next && shop && shop->level >= next->shopLevel;
    requirement = next
        ? Texts::Get("upgradeEquipRequirement", {QString::number(next->level), QString::number(next->shopLevel)})
        : Texts::Get("sys_hint_maxLevel");
    emit changed();
}

#include "moc_UpgradeObjFrame.cpp"
