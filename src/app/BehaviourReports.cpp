// Tells the behaviour log what the player taps.
#include "data/world/SandboxWorld.h"
#include "gui/Taps.h"
#include "online/UserBehaviorType.h"
#include "online/UserLogMgr.h"
#include "shell/Game.h"
#include <map>

namespace
{
using Type = UserBehaviorType;

const std::map<QString, int> codes{
    {"ShowPediaMsg", Type::mainUI2Pedia},
    {"ShowAchieveMsg", Type::mainUI2Achievement},
    {"BtncheckShopDetailMsg", Type::mainUI2Shop},
    {"PlayerRoleDetailMsg", Type::mainUI2Self},
    {"StartRunShopMsg", Type::mainUI2StartInstace},

    {"BtnStartInstanceMsg", Type::instanceStartDaily},
    {"BtnStartChallengeMsg", Type::instanceStartChallenge},
    {"BtnBattlePriceListMsg", Type::instanceMenu},
    {"ClickOnBeatBtnMsg", Type::instanceBeat},

    {"BtnRunBySelfMsg", Type::shopBasic2RunBySelf},
    {"BtnGotoShopMsg", Type::shopBasic2RunBySelf},
    {"ClickShopStars", Type::shopBasic2StarRule},
    {"BtnMonthStaticsMsg", Type::shopBasic2Statics},
    {"BtnMonthDebtStaticsMsg", Type::shopBasic2Statics},
    {"ShopBuyAllFullMsg", Type::shopStorage2BuyAll},
    {"ShopBuyAllFullNormalMsg", Type::shopStorage2BuyAll},
    {"ChangeQueueCountMsg", Type::shopBasic2Queue},
    {"ShopSwitchMenuMsg", Type::shopMenu2Switch},
    {"BtnDoUpgradeMsg", Type::shopStorage2Upgrade},
    {"UpgradeKitchenEquipmentMsg", Type::shopKitchen2Upgrade},

    {"BtnSettingMsg", Type::selfBasic2Setting},
    {"SettingUIMsg", Type::selfBasic2Setting},
    {"MakeupModeMsg", Type::selfBasic2Closet},
    {"ExitGameMsg", Type::selfBasic2ExitGame},
    {"ClickSaveOnCloudBtnMsg", Type::selfBasic2CloudSave},
    {"ShowParameteMeaningsMsg", Type::selfBasic2Hint},
    {"BagClickItemMsg", Type::selfBag2ItemDetail},
    {"UseBagItemMsg", Type::selfBag2ItemUse},
    {"SelectEmployeeMsg", Type::selfCompany2EmployeeDetail},
    {"ViewDishDetailMsg", Type::selfCookSkill2DishDetail},

    {"BtnCitysMsg", Type::mainUI2City},
    {"BtnShowOptions", Type::city2Filter},
    {"BtnShowBlocks", Type::city2Blocks},
    {"Go2CityBlock", Type::city2BlocksDone},
    {"BtnGotoBuildingMsg", Type::cityBuilding2Go},
    {"BtnShoppingMsg", Type::cityBuilding2Shopping},
    {"BtnStartTigerMachineMsg", Type::cityBuilding2TigerMachine},
};

void report(const QString &tapped)
{
    const auto code = codes.find(tapped);
    if (const Sandbox::World *world = Game::World(); world && code != codes.end())
        UserLogMgr::Instance().CreateLog(world->Year(), world->Month(), world->Day(), code->second, 0);
}

const int listens = Taps::happened.add(report);
} // namespace
