#include "MarketFrame.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameID.h"

static const FrameClass<MarketFrame> cityShop(GUIFrameID::MarketFrame);

MarketFrame::MarketFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    needResBarType = eNeed;
}

void MarketFrame::RegisterHandlers()
{
    On("BtnCloseMarketMsg", [this] { CloseAndReturn(); });
}

void MarketFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("InitUI");
}

void MarketFrame::DeActive()
{
    GUIFrame::DeActive();
    Game::Market()->basket.Clear();
}

void MarketFrameWrapper::InitUI()
{
    name = MarketFrame::shopBuilding.name;
    emit ready();
    market.OpenBuilding(MarketFrame::shopBuilding);
}

#include "moc_MarketFrame.cpp"
