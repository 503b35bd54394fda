#include "ShopMenuFrame.h"
#include "data/records/PBViewShop.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Shop.h"
#include "gui/pieces/DishRows.h"
#include "screens/shop/browser/ShopBrowserFrame.h"

static const FrameClass<ShopMenuFrame> menuOfShop(GUIFrameID::ShopMenuFrame);

ShopMenuFrame::ShopMenuFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void ShopMenuFrame::RegisterHandlers()
{
    On("BtnCloseShopMenuMsg", [this] { Close(); });
}

void ShopMenuFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("RefreshUI");
}

void ShopMenuWrapper::RefreshUI()
{
    if (const PBViewShop *shop = ShopBrowserFrame::ShownOrRun())
        menu = PriceRow::Menu(shop->dishesOnMenu, *shop);
    emit changed();
}

#include "moc_ShopMenuFrame.cpp"
