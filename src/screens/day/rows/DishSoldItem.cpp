#include "DishSoldItem.h"
#include "data/Texts.h"
#include "design/DishLearned.h"
#include "design/GameConfig.h"
#include "design/KitchenConfigs.h"
#include "design/UIFormat.h"
#include "gui/frames/UIScreen.h"

void DishSoldItem::Init(const DishConfig &cfg, int sold, const Sandbox::DishLearned &dishLearnStatus, bool bLevelUp)
{
    dishId = cfg.id;
    dishName = cfg.Name();
    count = sold;
    lb_count = Texts::Get("shopPage_sold", {QString::number(sold)});
    dishIcon = UIUtil::GetDishPicture(cfg.id);
    bg = UIUtil::GetRarenessColor(cfg.rareness);
    percentFg = QColor::fromRgbF(bg.redF() / 2, bg.greenF() / 2, bg.blueF() / 2);
    level = GameConfig::GetDishProficencyLevel(dishLearnStatus.proficiency);
    levelUp = bLevelUp;
}
