#include "LevelConditionItem.h"
#include "design/GameConfig.h"
#include "gui/frames/UIScreen.h"

namespace
{
QString atlasOf(const UIUtil::Goal &goal)
{
    switch (goal.standard) {
    case InstanceConfig::IPT_DishCompleted:
        return UIUtil::GetAtlasForDish(goal.value1);
    case InstanceConfig::IPT_IngedientUsed:
        return UIUtil::GetAtlasForIngredient(goal.value1);
    default:
        return "Atlas/Common";
    }
}
} // namespace

void LevelConditionItem::Judge(bool bSuccess)
{
    passed = bSuccess;
    checker = bSuccess ? "√" : "X";
}

void LevelConditionItem::Init(bool bSuccess, const QString &text, bool bShowPass, bool bShowReward)
{
    content = text;
    checker.clear();
    if (!bShowPass)
        return;
    if (bShowReward)
        reward = '+' + QString::number(GameConfig::mana4Instance);
    else
        Judge(bSuccess);
}

void LevelConditionItem::Init(bool bSuccess, const QString &text, const UIUtil::Goal &goal)
{
    content = text;
    passed = bSuccess;
    const QString name = UIUtil::GetLevelConditionIcon(goal);
    icon = name.isEmpty() ? QString() : atlasOf(goal) + '/' + name;
}

void LevelConditionItem::UpdateChecker(bool bSuccess, const QString &text)
{
    Judge(bSuccess);
    if (!text.isEmpty())
        content = text;
}

#include "moc_LevelConditionItem.cpp"
