#pragma once
#include "PBViewShop.h"

struct PBViewCompany {
    std::vector<std::shared_ptr<PBViewShop>> allShops; // in the order of their creation
    std::vector<std::shared_ptr<PBViewEmployee>> allEmployees;
    double cash = 0; // whole coins
    double loan = 0;
    int debt = 0;
    int currentShopIdx = 0;
    FIELDS(allShops, allEmployees, cash, loan, debt, currentShopIdx)

    int TotalCash() const { return WholeCoins(cash - debt); }
    static int WholeCoins(double amount); // cut to a whole number that an int holds
};
