#pragma once
#include "data/user/UserPart.h"
#include <QString>
#include <vector>

struct BagItemConfig;

// Regional foods, food experience, and the three timed activities around them.
// What starts or finishes one saves the player's record afterwards.
class UserFoods : public virtual UserPart
{
public:
    void AddFoodExp(int delta);
    bool CheckEnoughFoodExp(int cost);
    void UseFoodExp(int delta);
    void RecordNewFoodGot(int id);
    void RecordNewFoodEaten(int id);
    int GetNumberOfFoodTypeEaten() const;
    bool IsAnyNewlyFoundFoodRegion(int region) const;
    void MarkNewlyFoundFoodCategoryRead(int region);
    bool IsFoodGot(int id) const;
    bool IsFoodResearched(int id) const;
    bool Try2StartNewFoodResearch(int foodId);
    bool IsResearchingFood() const;
    float GetResearchFoodProgress(QString &str) const;
    bool IsCurrentFoodResearchFinished() const;
    void FinishCurrentFoodResearch();
    bool Try2StartNewFoodProduction(int foodId);
    bool IsProducingFood() const;
    float GetProducingFoodProgress(QString &str) const;
    bool IsCurrentFoodProductionFinished() const;
    void FinishCurrentFoodProduction();
    bool Try2StartNewTravel();
    void StartTravel(); // paid
    bool IsTraveling() const;
    int GetTravelCost() const;
    int GetTravelDestFood() const;
    bool IsTravelOfUse() const; // there is a food left to find, or to study
    int GetLongestTravelSeconds() const; // of the next one: where it leads is drawn when it begins
    bool IsCurrentTravelFinished() const;
    void FinishCurrentTravel();

private:
    std::vector<const BagItemConfig *> FoodsToFind() const;
};
