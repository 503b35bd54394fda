#pragma once
#include "data/records/PBShopParts.h"
#include "engine/Fields.h"
#include <QString>
#include <map>
#include <memory>
#include <vector>

class BattleRandom;
struct PBViewShop;

// The plan of one business day: a designed challenge, or a day generated for one shop and date and kept in its file.
struct InstanceConfig {
    struct CustomerOccurance {
        int customerID = 0; // the person whose look it has
        float timeShowup = 0;
        std::vector<int> dishesWanted;
        std::vector<int> dishSauces; // parallel to dishesWanted; what is missing is no sauce
        int dishWishType = 0;
        int specialBehavior = 0;
        float timeWaited = 0;
        FIELDS(customerID, timeShowup, dishesWanted, dishSauces, dishWishType, specialBehavior, timeWaited)
    };
    struct InstancePerformanceCheck {
        int standard = 0;
        int comparator = 0;
        int value1 = 0; // which dish, ingredient, behaviour or appliance
        int value2 = 0; // the target
    };
    enum InstancePerformanceType {
        IPT_CoinsMade,
        IPT_DishCompleted,
        IPT_IngedientUsed,
        IPT_CustomersServed,
        IPT_MaxCombo,
        IPT_SpecialCustomerServed,
        IPT_SuccessEnd,
        IPT_FailStart,
        IPT_AngryCustomers,
        IPT_DishesBurned,
        IPT_DishDiscard,
        IPT_FailEnd,
        IPT_EquipUsed,
        IPT_TotalCombo,
    };

    int id = 0; // 0 for generated days
    QString name; // a generated day's game date, which names its file
    float baseWaitTimeOfCustomer = 0;
    std::vector<CustomerOccurance> customers;
    int shopType = 0;
    float totalTime = 0;
    float additionalTime = 0; // given by food
    int realTotalTime = 0; // read it through GetTotalTime()
    // Goals; a standard below 0 is none.
    int SuccessChecker_1_standard = 0;
    int SuccessChecker_1_operator = 0;
    int SuccessChecker_1_value1 = 0;
    int SuccessChecker_1_value2 = 0;
    int SuccessChecker_2_standard = 0;
    int SuccessChecker_2_operator = 0;
    int SuccessChecker_2_value1 = 0;
    int SuccessChecker_2_value2 = 0;
    int SuccessChecker_3_standard = 0;
    int SuccessChecker_3_operator = 0;
    int SuccessChecker_3_value1 = 0;
    int SuccessChecker_3_value2 = 0;
    int FailureChecker_1_standard = 0;
    int FailureChecker_1_operator = 0;
    int FailureChecker_1_value1 = 0;
    int FailureChecker_1_value2 = 0;
    QString description;
    int challengeType = 0;
    QString date;
    std::vector<PBViewShopEquipment> equipments; // as the day's shop had them when it was planned
    std::vector<PBViewShopIngedient> ingredients;
    int viewShopID = 0;
    float customerFlowRandomCoef = 0;
    int checkerRandomCoef = 0;
    int checkerHardnessCoef = -1; // -1 until the goal was first worked out
    int checkerValue1Coef = 0;
    int failureChecker = 0;
    int endStandard = 0; // 1: the day goes on until the last planned customer has gone
    QString popularInfo;
    FIELDS(id, name, baseWaitTimeOfCustomer, customers, shopType, totalTime, additionalTime, realTotalTime,
           SuccessChecker_1_standard, SuccessChecker_1_operator, SuccessChecker_1_value1, SuccessChecker_1_value2,
           SuccessChecker_2_standard, SuccessChecker_2_operator, SuccessChecker_2_value1, SuccessChecker_2_value2,
           SuccessChecker_3_standard, SuccessChecker_3_operator, SuccessChecker_3_value1, SuccessChecker_3_value2,
           FailureChecker_1_standard, FailureChecker_1_operator, FailureChecker_1_value1, FailureChecker_1_value2,
           description, challengeType, date, equipments, ingredients, viewShopID, customerFlowRandomCoef,
           checkerRandomCoef, checkerHardnessCoef, checkerValue1Coef, failureChecker, endStandard, popularInfo)

    // Rebuilt for each day, never stored.
    std::vector<InstancePerformanceCheck> success_checkers;
    std::vector<InstancePerformanceCheck> failure_checkers;
    std::vector<PBViewDish> dishes; // the menu as the day began
    PBViewShop *curShop = nullptr;
    std::shared_ptr<BattleRandom> curRandom;
    int customerWishDishCount = 0;
    int customerWishDishTotalStepsWithEquipment = 0;
    std::vector<int> allTimeConsumingEquipsNeeded4CustomerWish;
    std::map<int, int> specialCustomerBehevoirs; // behaviour -> planned customers with it
    std::map<int, int> allDishesWanted; // dish -> times ordered
};
