#include "ShopCreateItemFrame.h"
#include "data/company/dishes/DishToGo.h"
#include "data/records/PBViewShop.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/pieces/Rows.h"
#include "screens/shop/browser/ShopBrowserFrame.h"
#include "shell/Game.h"

static const FrameClass<ShopCreateItemFrame> createItem(GUIFrameID::ShopCreateItemFrame);

ShopCreateItemFrame::ShopCreateItemFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void ShopCreateItemFrame::RegisterHandlers()
{
    On("BtnCloseShopCreateItemMsg", [this] { Close(); });
    On("ShopTry2CreateItem", [this](const GUIMsg &msg) { HandleTry2CreateCloseMsg(msg._int); });
}

void ShopCreateItemFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("RefreshUI");
}

void ShopCreateItemFrame::HandleTry2CreateCloseMsg(int dish)
{
    PBViewShop *shop = ShopBrowserFrame::currentSelectedShop;
    if (shop && shop->GetViewDishOnMenu(dish) && DishToGo::Make(*shop, dish))
        CallWapperFunction("RefreshUI");
}

void ShopCreateItemWrapper::RefreshUI()
{
    dishes.clear();
    const PBViewShop *shop = ShopBrowserFrame::currentSelectedShop;
    for (const PBViewDish &dish : shop ? shop->dishesOnMenu : std::vector<PBViewDish>()) {
        const DishConfig *config = Game::GDHolder()->GetDishConfig(dish.type);
        if (!config)
            continue;
        const int portions = DishToGo::PortionsLeft(*shop, *config);
        dishes << ItemRow{.id = dish.type,
                          .object = "dish_" + QString::number(dish.type),
                          .icon = UIUtil::GetDishPicture(dish.type),
                          .name = config->Name(),
                          .count = portions,
                          .dim = portions == 0};
    }
    emit changed();
}

#include "moc_ShopCreateItemFrame.cpp"
