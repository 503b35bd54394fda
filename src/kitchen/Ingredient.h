#pragma once
#include "KitchenObject.h"
#include "design/configs/KitchenConfigs.h"
#include <functional>
#include <memory>

class Equipment;
struct PBViewShopIngedient;
struct SceneSlot;

// A place of the kitchen from which the player takes an ingredient. What is bought has a stock in the shop's record;
// an empty station offers a refill, which goes on the shop's bill.
class Ingredient : public KitchenObject
{
public:
    Ingredient() = default;
    Ingredient(const Ingredient &) = delete;
    virtual ~Ingredient() = default;
    void Initialize(const IngredientConfig &record, int slot);

    QString Name() const { return config->Name(); }
    bool IsStocked() const; // kinds 1 to 3: with a label of its count, and deliveries
    void OnSuccessfullyUsed();

    void ShouldBuyIngredient(); // it is empty: offers the ways to refill it, or takes the only one
    void BuyMoreIngredient(); // delivered after a while
    void OntFreeBuyMoreIngredien(); // at once, as all below
    void OnUseManaBuyMoreIngredient();
    void OnUseAdvGetMoreIngredient();
    void OnUseManaDone4BuyIngredient(); // the diamonds or the advert are through
    void OnUseTicketGetMoreIngredient();
    int AddBill(); // how much was delivered

    void UpdateDelivery(float seconds);
    bool IsDelivering() const { return deliveryTime >= 0; }
    float DeliveryRatio() const;

    Event<Ingredient &, int> OnIngredientUsed; // how much
    Event<Ingredient &, int> OnNewBill;

    // For its item
    Event<> OnCountChange;
    Event<> OnDeliveryStart;
    Event<> OnDeliveryEnd;

    const IngredientConfig *config = nullptr;
    SceneSlot *place = nullptr;
    int count = 0; // as shown
    bool bAutoClick = false; // somebody of the staff taps it

protected:
    virtual void Place(int slot);

private:
    using Operation = void (Ingredient::*)();

    int ConsumptionDelta() const; // by the staff's skills
    PBViewShopIngedient *Stock() const;
    std::function<void()> Answer(Operation operation) const; // for a dialog that may outlive the day
    void DeliverAtOnce();
    void SetCount(int value);
    void Resume();
    void OfferRefill();
    void OfferTicket();

    float deliveryTime = -1; // seconds since it was ordered; below 0: there is none
};

// A half-made ingredient on the output slot of the appliance that made it.
class SemiProductIngredient : public Ingredient, public std::enable_shared_from_this<SemiProductIngredient>
{
public:
    explicit SemiProductIngredient(Equipment &maker)
        : equipment(maker)
    {
    }
    void Remove(); // used or thrown away

    Equipment &equipment;

protected:
    void Place(int slot) override;
};
