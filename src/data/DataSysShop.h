#pragma once
#include "data/records/GoodsItem.h"

struct PBViewShop;
struct PBViewShopIngedient;

// Questions about one shop, and small changes of it. An id of 0 or below means "none needed" and is always there.
class DataSysShop
{
public:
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
    static int GetShopStorageLeftForIngridient(const PBViewShop &shop, int ingredientId);
    static void AddIngredient2Count(PBViewShop &shop, int ingredientId, int count); // sets it
    static void AddIngredientCount(PBViewShop &shop, int ingredientId, int count);
    static int GetMostExpensiveDishOnMenu(const PBViewShop &shop);
    static int GetMostCheapDishOnMenu(const PBViewShop &shop);
};
