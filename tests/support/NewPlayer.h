#pragma once
#include "data/DataSysFact.h"
#include "data/DataSysMgr.h"
#include "data/DataSysUser.h"
#include "data/OpenSlot.h"
#include "data/world/SandboxWorld.h"
#include "design/GameDesignHolder.h"
#include "screens/creator/FirstPlayerData.h"
#include "shell/App.h"
#include "shell/Game.h"

// What the character creator leaves behind: a new game in slot 1, on its first evening.
namespace NewPlayer
{
inline DataSysUser &begin()
{
    DataSysFact::Build(*Game::DataMgr());
    App::Game()->currentSaveSlotId = 1;
    DataSysUser &data = *Game::User();
    data.viewUser = PBViewUser::Create();
    PBViewUser &user = *data.viewUser;
    user.level = user.loginDayz = 1;
    user.myRole = Game::GDHolder()->CreateRandomPeopleBody(false, false, false);
    user.myRole.name = "Mei";
    user.myRole.skills.clear();
    user.myRole.strength = user.myRole.charm = 20;
    user.myRole.favoriteFood = Game::GDHolder()->GetAllFood().front()->id;
    Game::SetWorld(std::make_unique<Sandbox::World>());
    Game::World()->Create();
    const OpenSlot::Batch saves;
    WriteFirstPlayerData(data);
    OpenSlot::SaveAll();
    return data;
}

// Some years on: everything is open, and the shop is full of people.
inline DataSysUser &beginLater()
{
    DataSysUser &data = begin();
    data.UnlockAllFunctionalities();
    PBViewShop &shop = *data.viewUser->myCompany.allShops.front();
    shop.stars = 3;
    data.viewUser->myCompany.cash = 128600;
    data.viewUser->mana = 340;
    int place = 2;
    for (const auto &[id, person] : Game::GDHolder()->employeePeopleConfDic)
        if (place <= PBViewShop::employeeSlotCount && data.EmploySomeone(id, 300))
            data.AssignEmployee2Shop(id, shop.id, place++, false);
    return data;
}
} // namespace NewPlayer
