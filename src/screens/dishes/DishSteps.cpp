#include "DishSteps.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/pieces/Rows.h"
#include "shell/Game.h"

namespace
{
using Step = DishConfig::ProductionStep;

class Recipe
{
public:
    explicit Recipe(const DishConfig &dish)
        : m_shop(dish.shopID)
    {
        for (const Step &step : dish.steps)
            add(step);
        if (dish.bTotalTimeLimit)
            remark(Texts::Get("dishStepText8"), QStringLiteral("Atlas/Common/icon_clock"));
        remark(Texts::Get("dishStepText9"), UIUtil::GetDishPicture(dish.id));
    }

    QVariantList rows;

private:
    static const GameDesignHolder &design() { return *Game::GDHolder(); }

    void add(const Step &step)
    {
        const IngredientConfig *ingredient = design().GetIngredientConfig(step.ingredientID);
        const EquipmentConfig *appliance = design().GetEquipConfig(step.equipmentID);
        if (!ingredient && appliance)
            return number(applianceText(*appliance, step.bTimeLimit), pictureOf(*appliance));
        if (!ingredient)
            return;
        if (ingredient->kind == IngredientConfig::semiProduct)
            if (const DishConfig *halfMade = design().GetSemiDishConfig(ingredient->id))
                for (const Step &sub : halfMade->steps)
                    addHalfMade(sub, halfMade->Name());
        take(*ingredient);
    }

    void addHalfMade(const Step &step, const QString &product)
    {
        if (const IngredientConfig *ingredient = design().GetIngredientConfig(step.ingredientID))
            take(*ingredient);
        const EquipmentConfig *appliance = design().GetEquipConfig(step.equipmentID);
        if (!appliance)
            return;
        if (appliance->StartsByTap())
            return number(Texts::Get("dishStepText6", {appliance->Name(), product}), pictureOf(*appliance));
        QString text = Texts::Get("dishStepText2", {appliance->Name()});
        if (step.bTimeLimit)
            text += Texts::Get("dishStepText3", {product});
        remark(text, pictureOf(*appliance));
    }

    static QString applianceText(const EquipmentConfig &appliance, bool takesTime)
    {
        return Texts::Get("dishStepText4", {appliance.Name()}) + (takesTime ? Texts::Get("dishStepText5") : QString());
    }
    QString pictureOf(const EquipmentConfig &appliance) const
    {
        return QString("Sprites/%1/Equipments/Equipment_%2_1").arg(m_shop).arg(appliance.id);
    }
    void take(const IngredientConfig &ingredient)
    {
        number(Texts::Get("dish_take", {UIUtil::Highlighted(ingredient.Name())}),
               UIUtil::GetIngredientPicture(ingredient.id));
    }
    void number(const QString &text, const QString &icon)
    {
        rows << ItemRow{.id = ++m_count, .icon = icon, .name = text};
    }
    void remark(const QString &text, const QString &icon = {}) { rows << ItemRow{.icon = icon, .name = text}; }

    const int m_shop;
    int m_count = 0;
};
} // namespace

QVariantList DishSteps::Of(const DishConfig &dish)
{
    return Recipe(dish).rows;
}
