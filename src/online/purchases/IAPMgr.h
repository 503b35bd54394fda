#pragma once
#include "design/configs/TaskConfigs.h"
#include "engine/Listen.h"
#include <QString>
#include <functional>

// What the edition with purchases sells for money, and how it gets to the player.
class IAPMgr : public Listener
{
public:
    // The kinds of a reward besides Reward::diamonds; a larger one is the id of a bag item or of a person.
    enum Kind { firstBenefit = 91, lastBenefit = 98, skipAdv }; // benefits only say what skipAdv does

    struct PurchaseItemInfo {
        QString productId;
        QString itemName; // key of a text
        QString iconResName;
        int itemPrice = 0;
        QString priceString;
        bool bOnlyDiamond = false;
        bool bOnlyOnce = false;
        std::vector<Reward> items;

        int Diamonds() const;
        bool IsOnSale() const; // no longer once the player has it
    };

    // The device's way to take money, filled in by a build that has one; without it nothing is sold. It always answers:
    // with the payment's own id, or with an empty one when there was none. The order is empty when the game is offline.
    using Paid = std::function<void(const QString &transId)>;
    inline static std::function<void(const PurchaseItemInfo &item, const QString &orderId, Paid paid)> payment;

    inline static Event<> OnBought; // something was, and has arrived

    IAPMgr();

    static const std::vector<PurchaseItemInfo> &Items();
    static const PurchaseItemInfo *GetPurchaseItemById(const QString &productId);
    static const PurchaseItemInfo *Promoted(); // on the home screen

    void Buy(const QString &productId);
    static void CloseOrders(); // those whose confirmation was lost on the way

private:
    void DoPurchase(const QString &productId, const QString &orderId);
    static void OnPaid(const PurchaseItemInfo &item, const QString &orderId, const QString &transId);
    static void BuyPurchaseItemDone(const PurchaseItemInfo &item, bool isOrder);
    static void OnOrderClosed(const QString &orderId);
    static void TellBought();

    int payments = 0; // begun
    bool isPaying = false;
};
