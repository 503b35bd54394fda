// The town's people in words.
#include "Character.h"
#include "data/Texts.h"
#include "data/world/Calendar.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "design/configs/StoryConfigs.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"

namespace
{
// The text holds one word for each level, and at its end the one for all others.
QString word(const char *key, int level)
{
    const QStringList words = Texts::Get(key).split('/');
    return level >= 0 && level < words.size() ? words[level] : words.last();
}
} // namespace

namespace Sandbox
{
QString Character::GetLookingString() const
{
    return word("person_looks", LevelOf(looking));
}

QString Character::GetCharmString() const
{
    return word("person_charm", LevelOf(charm));
}

QString Character::GetDispositionString() const
{
    return word("person_disposition", LevelOf(disposition));
}

QString Character::GetStrengthString() const
{
    return word("person_strength", LevelOf(strength));
}

QString Character::GetGoodnessString() const
{
    return word("person_goodness", LevelOf(goodness));
}

QString Character::GetFlavourString() const
{
    return word("person_flavour", LevelOf(flavour));
}

QString Character::GetCareerString() const
{
    const CareerConfig *career = Game::GDHolder()->GetCareerConfig(occupation_category, occupation_level);
    return career ? Texts::Get("career_" + QString::number(career->id)) : QString();
}

QString Character::GetGenderString() const
{
    return word("person_gender", gender);
}

QString Character::GetMarrageString() const
{
    return word("person_married", married);
}

QString Character::GetAgeString() const
{
    return Texts::Get("person_age", {QString::number(currentAge)});
}

QString Character::GetBirthDayString() const
{
    return Written("date_monthDay", {.month = birthMonth, .day = birthDay});
}

QString Character::GetFoodLikeString() const
{
    return UIUtil::GetFoodItemCategoryName(mostLikeFoodCategory) + "/"
        + UIUtil::GetFoodItemRegionName(mostLikeFoodRegion);
}

QString Character::GetFoodDisLikeString() const
{
    return UIUtil::GetFoodItemCategoryName(mostDisikeFoodCategory) + "/"
        + UIUtil::GetFoodItemRegionName(mostDislkeFoodRegion);
}

QString Character::GetRelationShipString(int relationShip)
{
    return word("person_relation", GetRelationLevel(relationShip));
}

QString Character::GetFullDialogText(const ScenarioLineConfig &line) const
{
    enum About { name = 1, looks = 2, nameToo = 3 };
    constexpr int female = 1;
    switch (line.paramType1) {
    case name:
    case nameToo:
        return StringResMgr::Format(line.DialogID, {GetFullName()});
    case looks:
        return StringResMgr::Format(line.DialogID,
                                    {Texts::Get(gender == female ? "person_beauty" : "person_handsome")});
    default:
        return line.DialogID;
    }
}
} // namespace Sandbox
