#pragma once
#include "data/user/UserPart.h"
#include <QString>
#include <vector>

struct BagItemConfig;
struct DishConfig;

// What the player can cook, and how well.
class UserDishes : public virtual UserPart
{
public:
    bool IsDishLearned(int type) const;
    bool IsStillToLearn(int dish) const; // not known, and neither a running class nor a book in the bag teaches it
    bool CanShopsUseNewDish(const DishConfig &dish) const; // still to learn, and a shop has the level for it
    bool IsDishCategoryLearned(int category) const;
    std::vector<int> GetNewlyLearnedDishes(int category) const; // below 0: of all categories
    void MarkNewlyLearnedDishes(int category);
    bool IsSkillLearned(int) const { return false; }
    void OnSkillLearned(int id);
    void OnDishLearned(int id, bool bShowNotification);
    void OnDishLearned(const std::vector<int> &ids, bool bShowNotification);
    void IncreaseDishProficency(int dishId, int delta, bool bRefreshPrice);
    int GetTotalCookScore() const;
    int GetCategoryCookScore(int category) const;
    int GetDishCookScore(int dishId, int proficency) const;
    void SendCookScore();
    bool CanStudyDishBook(int dishBookId) const;
    QString GetDishBookRequirementDishNames(const BagItemConfig &bookCfg) const;
};
