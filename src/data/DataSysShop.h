#pragma once
#include "DataSys.h"
#include "data/records/GoodsItem.h"
#include <map>
#include <memory>

struct DishConfig;
struct PBViewShop;
struct PBViewShopIngedient;

// Questions about one shop, and small changes of it. An id of 0 or below means "none needed" and is always there.
class DataSysShop : public DataSys
{
public:
    using DataSys::DataSys;

    // The home's shop, or the running day's: the game states, which know, fill it in. May be empty or say null.
    inline static PBViewShop *(*Current)() = nullptr;
    // The current one or another of that kind, or else the current one.
    static const PBViewShop *ShopFor(const DishConfig &dish);
    // Also in a past day of a shop that staff run now. Staff know no fashions, and sell all that is on the menu.
    static bool IsRunByPlayer(const PBViewShop &shop);

    std::map<int, std::shared_ptr<PBViewShop>> shopDic; // by id
    void UpdateShop(const std::shared_ptr<PBViewShop> &shop);
    void DelShop(const PBViewShop &shop);
    void ClearAllShops() { shopDic.clear(); }

    static bool ShopGotIngredient(int type, const PBViewShop &shop);
    static bool ShopIngredientReady(int type, const PBViewShop &shop); // stocked at a kitchen station
    static const PBViewShopIngedient *GetShopIngredient(int type, const PBViewShop &shop);
    static bool ShopGotEquipment(int type, const PBViewShop &shop);
    static bool IsShopIngredientUsedUp(const PBViewShop &shop, int ingredientId);
    static int GetShopIdleStorageGrid(const PBViewShop &shop);
    static void AddNewIngredient2Storage(PBViewShop &shop, const GoodsItem &item);
    static void UnlockStorageGrid(PBViewShop &shop, int idx);
    static bool IsShopInDecorating(const PBViewShop *shop);
    static int ShopDecorationDaysLeft(const PBViewShop &shop);
    static int GetShopTotalSalary(const PBViewShop &shop);
    static bool IsDishOnMenu(const PBViewShop &shop, int dishId);
    static int GetShopStorage(int level); // what the shop may keep of one ingredient
    static int GetShopStorageLeftForIngridient(const PBViewShop &shop, int ingredientId);
    static void AddIngredient2Count(PBViewShop &shop, int ingredientId, int count); // sets it
    static void AddIngredientCount(PBViewShop &shop, int ingredientId, int count);
    static int GetMostExpensiveDishOnMenu(const PBViewShop &shop); // 0 when there is none, as below
    static int GetMostCheapDishOnMenu(const PBViewShop &shop);
};
