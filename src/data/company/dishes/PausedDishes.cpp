#include "PausedDishes.h"
#include "data/Notices.h"
#include "data/Texts.h"
#include "data/company/dishes/Menu.h"
#include "data/records/PBViewShop.h"
#include "data/records/PBViewUser.h"
#include "design/GameConfig.h"
#include "design/GameDesignHolder.h"
#include "shell/Game.h"

void PausedDishes::Toggle(PBViewShop &shop, int dish)
{
    const DishConfig *config = Game::GDHolder()->GetDishConfig(dish);
    if (!config || !shop.GetViewDishOnMenu(dish))
        return;
    const bool isPaused = shop.IsDishFoceOffMenu(dish);
    if (!isPaused && shop.GetRealCountOfDishesOnMenu() <= GameConfig::minDishesOnMenuWhenForceOff)
        return Notices::say(Texts::Get("shop_p2_noMoreForceOff"));
    Game::PlayerRecord().bForceRegenerateInstance = true;
    shop.SetDishOffMenu(dish, !isPaused);
    Notices::say(config->Name() + Texts::Get(isPaused ? "shop_p2_ForceOnDone" : "shop_p2_ForceOffDone"));
}

void PausedDishes::SellAll(PBViewShop &shop)
{
    Game::PlayerRecord().bForceRegenerateInstance = true;
    Game::User<UserMenu>()->ClearForceOffMenuData(shop);
    Notices::say(Texts::Get("shop_p2_clearOffMenuDone"));
}
