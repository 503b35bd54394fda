#include "GUIFrameFact.h"
#include "GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Day.h"
#include "gui/frames/ids/Events.h"
#include "gui/frames/ids/Goods.h"
#include "gui/frames/ids/People.h"
#include "gui/frames/ids/Services.h"
#include "gui/frames/ids/Shop.h"
#include "gui/frames/ids/Town.h"
#include "shell/Game.h"
#include <map>

namespace
{
enum Group { Undead, Global, Building, Never };

struct Row {
    int id;
    const char *layout;
    Group group;
};

using namespace GUIFrameID;
constexpr Row rows[] = {
    {loginFrame, "UI/loginUI", Undead},
    {LoadingFrame, "UI/loadingGo", Undead},
    {MsgBoxFrame, "UI/MsgBox", Global},
    {DebugTool, "UI/DebugToolUI", Building},
    {IdFangChenMiFrame, "UI/FangChenMiUI", Building},
    {NBGuideFrame, "UI/NBGuideUI", Building},
    {BargainFrame, "UI/BargainUI", Building},
    {MainUIFrame, "UI/HomePage_new", Building},
    {BattleUIFrame, "UI/BattleUI", Building},
    {BattleResultFrame, "UI/BattleResultUI", Building},
    {DayOfferFrame, "UI/DayOfferUI", Building},
    {SettingsUIFrame, "UI/SettingUI", Building},
    {RankFrame, "UI/RankEntrance", Building},
    {AchievementFrame, "UI/AchievementUI", Building},
    {DailyTaskFrame, "UI/DailyTaskUI", Building},
    {SwitchingFrame, "UI/SwitchingUI", Building},
    {PlayerCharacterFrame, "UI/PlayerRoleDetailUI", Building},
    {TestListFrame, "UI/TestListUI", Building},
    {AccwizFrame, "UI/AccwizUI", Building},
    {CirleScreenClipAnim, "UI/CircleScreenClipAnim", Building},
    {InstanceBrowserFrame, "UI/InstanceBrowserUI", Building},
    {InstanceEntranceFrame, "UI/InstanceEntranceUI", Building},
    {InstanceKitchenFrame, "UI/InstanceKitchenUI", Building},
    {KitchenItemUpgradeFrame, "UI/KitchenItemUpgradeUI", Building},
    {ShopBrowserFrame, "UI/ShopBrowserUI", Building},
    {ShopKitchenFrame, "UI/ShopKitchenUI", Building},
    {ShopMenuFrame, "UI/ShopMenuUI", Building},
    {ShopReportFrame, "UI/ShopReportUI", Building},
    {ShopHistoryFrame, "UI/ShopHistoryUI", Building},
    {CityMapsFrame, "UI/CityMapUI", Building},
    {CityBlockFrame, "UI/CityBlockUI", Building},
    {CityBlockNPCDetailFrame, "UI/CityBlockNPCDetailUI", Building},
    {MarketFrame, "UI/MarketUI", Building},
    {BuyItemFrame, "UI/BuyItemUI", Building},
    {ShopInstanceDetailFrame, "UI/ShopInstanceDetailUI", Building},
    {NPCLogFrame, "UI/NPCLogUI", Building},
    {WorldEventFrame, "UI/WorldEventUI", Building},
    {CreatePlayerAvatarFrame, "UI/CreatePlayerRoleUI", Building},
    {ShopCreateItemFrame, "UI/ShopCreateItemUI", Building},
    {CheckEmployeeFrame, "UI/CheckEmployeeUI", Building},
    {ShopCheckDishDetail, "UI/CheckDishDetailUI", Building},
    {ShopCheckSkillDetail, "UI/CheckSkillDetailUI", Building},
    {CheckFoodFrame, "UI/CheckFoodUI", Building},
    {CheckShopFrame, "UI/CheckShopUI", Building},
    {PediaFrame, "UI/PediaUI", Building},
    {ChallengeFrame, "UI/ChallengesUI", Building},
    {InstanceDetail, "UI/InstanceDetailUI", Building},
    {FoodTravel, "UI/FoodTravelUI", Building},
    {UpragdeObjFrame, "UI/ObjectUpgradeUI", Building},
    {CafeStarResultFrame, "UI/CafeStarResultUI", Building},
    {NPCDialogFrame, "UI/NPCDialogUI", Building},
    {QueryFrame, "UI/QueryUI", Building},
    {MonthReportFrame, "UI/MonthReportUI", Building},
    {UnlockNotification, "UI/UnlockNotification", Building},
    {TigerMachineFrame, "UI/TigerMachineUI", Building},
    {LaborMarketFrame, "UI/LaborMarketUI", Building},
    {SignInRewardFrame, "UI/SignInRewardUI", Building},
    {IAPShopFrame, "UI/IAPShopUI_new", Building},
    {CommonStaticsFrame, "UI/StaticsUI", Building},
    {PreviewBeforeBuyFrame, "UI/PreviewBeforeBuyUI", Building},
    {ShopKitchenFrame40003, "UI/40003/ShopKitchenUI", Building},
    {ShopKitchenFrame40004, "UI/40004/ShopKitchenUI", Building},
    {ShopKitchenFrame40005, "UI/40005/ShopKitchenUI", Building},
    {LearnedDishesFrame, "UI/LearnedDishesUI", Building},
    {BagFrame, "UI/BagUI", Building},
    {MailFrame, "UI/MailUI", Building},
    {SearchResultFrame, "UI/SearchResultUI", Building},
    {CafeUpgradeFrame, "UI/CafeUpgradeUI", Building},
    {TipsFrame, "UI/TipsUI", Building},
    {NewsFrame, "UI/NewsUI", Building},
    {QuizContestFrame, "UI/QuizContestUI", Building},
    {JoinChefContestFrame, "UI/JoinChefContestUI", Building},
    {ChefContestFrame, "UI/ChefContestUI", Building},
    {BagItemDetailFrame, "UI/BagItemDetailUI", Building},
    {TutorialFrame, "UI/TutorialUI", Building},
    {EventEntranceFrame, "UI/EventEntrance", Building},
    {PeopleDBFrame, "UI/PeopleDBUI", Building},
    {AdvItemShopFrame, "UI/AdvItemShopUI", Building},
    {AllEmployeesFrame, "UI/AllEmployeesUI", Never},
    {ShopChangePriceFrame, "UI/ChangePriceUI", Never},
    {DatingAtBuildingFrame, "UI/DatingAtBuildingUI", Never},
    {InteractCmdGetDataFrame, "UI/InteractCmdGetDataUI", Never},
    {PhoneFrame, "UI/PhoneUI", Never},
    {ShopKitchenFrame40001, "UI/40001/ShopKitchenUI", Never},
};

std::map<int, GUIFrameFact::Maker> &classes()
{
    static std::map<int, GUIFrameFact::Maker> all;
    return all;
}

void build(Group group)
{
    GUIFrameMgr &mgr = *Game::GUIFrameMgr();
    for (const Row &row : rows) {
        if (row.group != group)
            continue;
        const auto found = classes().find(row.id);
        if (found == classes().end())
            qInfo("no class for frame %d %s", row.id, row.layout);
        else if (mgr.IsRegister(row.id))
            qWarning("duplicate create frame: %d", row.id);
        else
            mgr.Register(found->second(row.id));
    }
}
} // namespace

void GuiAssetRegister::RegisterGuiFrameCommonAssetes()
{
    for (const Row &row : rows)
        Game::GUIFrameMgr()->GUIFrameBuilder().RegisterGuiAsset(row.id, row.layout);
}

void GUIFrameFact::BuildUndeadGUI()
{
    build(Undead);
}

void GUIFrameFact::BuildGlobalUI()
{
    build(Global);
}

void GUIFrameFact::BuildBuildingUI()
{
    build(Building);
}

void GUIFrameFact::setClass(int id, Maker maker)
{
    classes()[id] = maker;
}
