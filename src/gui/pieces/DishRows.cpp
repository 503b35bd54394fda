#include "DishRows.h"
#include "data/DataSysUser.h"
#include "data/Texts.h"
#include "data/records/PBViewShop.h"
#include "data/world/SandboxWorld.h"
#include "design/DishLearned.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "design/UIFormat.h"
#include "gui/frames/UIScreen.h"
#include "shell/Game.h"
#include <cmath>

DishRow DishRow::Of(const DishConfig &dish, const Sandbox::DishLearned *learned)
{
    DishRow row{.id = dish.id,
                .icon = UIUtil::GetDishPicture(dish.id),
                .name = dish.Name(),
                .tint = UIUtil::GetRarenessColor(dish.rareness)};
    if (learned) {
        row.level = GameConfig::GetDishProficencyLevel(learned->proficiency);
        const int next = GameConfig::GetNextProficencyLevelValue(row.level + 1);
        row.progress = next > 0 ? double(learned->proficiency) / next : 1;
    }
    return row;
}

QString PriceRow::Price(const PBViewDish &dish, const PBViewShop &shop)
{
    float modifier = 0;
    if (Game::World()->IsDishPopular(dish.type, modifier))
        return "[ff5757]"
            + Texts::Get("price_inFashion", {QString::number(int(std::floor((1 + modifier) * float(dish.price))))})
            + "[-]";
    const Sandbox::DishLearned *learned = Game::User()->viewUser->GetDishLearnStatus(dish.type);
    const int bonus = learned ? GameConfig::GetDishProficencyLevel(learned->proficiency) + shop.stars : 0;
    const QString price = QString::number(dish.price);
    return bonus > 0 ? QString("%1 (%2+%3[-])").arg(price, GameConfig::highLightColorCode).arg(bonus) : price;
}

PriceRow PriceRow::Of(const PBViewDish &dish, const PBViewShop &shop)
{
    const DishConfig *config = Game::GDHolder()->GetDishConfig(dish.type);
    return {.id = dish.type,
            .icon = UIUtil::GetDishPicture(dish.type),
            .name = config ? config->Name() : QString(),
            .price = Price(dish, shop)};
}
