#pragma once
#include "gui/frames/GUIFrame.h"

struct PBViewShop;

// The pages of one shop, between two days: how it does, its menu, its storeroom, its people. It opens with the shop
// that the player runs, or that he shops for when he comes from the market.
class ShopBrowserFrame : public GUIFrame
{
public:
    enum Page { informationPage, menuPage, storagePage, operationPage };

    explicit ShopBrowserFrame(int frameId);
    void Active() override;
    void DeActive() override;

    inline static PBViewShop *currentSelectedShop = nullptr; // the one that is shown; null while this screen is closed
    static PBViewShop *ShownOrRun(); // that one, or else the one that the player runs
    static void GoShopping(const PBViewShop &shop); // at the market; whoever pays there comes back to these screens
    int SelectedSlot() const { return selectedEmployeeSlotIdx; }
    int SelectedEmployee() const { return selectedEmployeeId; }
    using GUIFrame::StartPage;

protected:
    void RegisterHandlers() override;

private:
    static PBViewShop *FirstShown();

    // Handlers that need a shop; without one nothing happens.
    template <class Handler> void OnShop(const char *msg, Handler handler)
    {
        On(msg, [handler](const GUIMsg &received) {
            if (currentSelectedShop)
                handler(*currentSelectedShop, received._int);
        });
    }
    void RegisterMenu();
    void RegisterStorage();
    void RegisterStaff();

    void ChangePage(int page);
    void HandleBtnSelectShopMsg(int block);
    void HandleGotoShopMsg(PBViewShop &shop);
    void HandleBtnViewShopKitchenMsg(const PBViewShop &shop);
    void HandleBtnStartShopHistoricInstanceMsg(const QString &day);

    static void HandleBuyAllFullNormalMsg(const PBViewShop &shop);
    static void HandleBuyAllFullMsg(const PBViewShop &shop);
    static void HandleShopArrangeStorageMsg(PBViewShop &shop);
    void HandleUpgradeStorageMsg(const PBViewShop &shop);
    static void HandleDiscardStorageMsg(const PBViewShop &shop, int ingredient);
    static void AskIfBuy(const PBViewShop &shop, int ingredient);
    void AskIfUnlock(PBViewShop &shop, int shelf);

    void HandleDecideAssignEmployee2ShopMsg(const PBViewShop &shop);
    void HandleDismissEmployeeMsg(const PBViewShop &shop, int slot);
    static void HandleBtnDoShopAdvertiseMsg(const PBViewShop &shop, int operation);

    int selectedEmployeeSlotIdx = 0; // the seat that is being filled; 0: none
    int selectedEmployeeId = -1; // who was chosen for it; 0 is the player
};
