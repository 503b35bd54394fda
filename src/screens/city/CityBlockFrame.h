#pragma once
#include "data/world/town/City.h"
#include "gui/frames/GUIFrame.h"
#include <QVariantList>

struct ShopConfig;

namespace Sandbox
{
struct Character;
}

// The screen over the town's map: other blocks, what to look for, and what a chosen building has to offer.
class CityBlockFrame : public GUIFrame
{
public:
    explicit CityBlockFrame(int frameId);
    void Active() override;
    void OnActivated() override;

    inline static Sandbox::CityBlock *blockToShowDetail = nullptr;
    inline static int currentBuildingIdToShowDetail = -1; // -1: none is chosen
    inline static int newShopType = 0;
    inline static int advBagItem = 0; // what an advert brings next
    inline static bool bSpecialStatusPeopleHere = false; // somebody is locked up, or treated, in the chosen building

    static Sandbox::CityBuilding *ShownBuilding(); // null: none is chosen
    // In that building of the shown block: one of each block's residents, of those in that status if one is asked for.
    static std::vector<Sandbox::Character *> PeopleAt(int building, int status = -1);
    static std::vector<Sandbox::Character *> Residents(); // of the shown block; whom the player follows first

protected:
    void RegisterHandlers() override;

private:
    void HandleSelectBuildingMsgMsg(int building);
    void HandleShoppingMsg();
    void Visit() const;
    static void HandleGetAdvBagItemMsg();
    void GoHome();

    void HandleOpenNewShopMsg();
    void HandleConfirmShopTypeMsg();
    void OnConfirmRent(const ShopConfig &shop);
    void OpenNewShop(const ShopConfig &shop);
};
