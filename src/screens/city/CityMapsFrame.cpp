#include "CityMapsFrame.h"
#include "ViewOtherState.h"
#include "data/world/SandboxWorld.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/pieces/Rows.h"
#include "shell/Game.h"

static const FrameClass<CityMapsFrame> maps(GUIFrameID::CityMapsFrame);

CityMapsFrame::CityMapsFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    needResBarType = eNeed;
}

void CityMapsFrame::RegisterHandlers()
{
    On("BtnCloseCityMapMsg", [this] {
        Close();
        Mgr().Active(GUIFrameID::MainUIFrame);
    });
    On("Go2CityBlock", [](const GUIMsg &msg) { ViewOtherState::GoTo(ViewOtherState::FindBlock(msg._int)); });
}

CityMapFrameWrapper::CityMapFrameWrapper(QQuickItem *parent)
    : SceneItem(parent)
    , blocks(Blocks())
{
    if (const Sandbox::City *town = Game::World()->GetCityByID(0))
        city = town->cityName;
}

QVariantList CityMapFrameWrapper::Blocks(int shown)
{
    QVariantList rows;
    if (const Sandbox::City *town = Game::World()->GetCityByID(0))
        for (const auto &block : town->blockList)
            rows << CategoryRow{.id = block->blockID,
                                .object = QStringLiteral("block%1").arg(block->blockID),
                                .name = block->blockName,
                                .news = block->blockID == shown};
    return rows;
}

#include "moc_CityMapsFrame.cpp"
