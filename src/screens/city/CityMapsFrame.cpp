#include "CityMapsFrame.h"
#include "ViewOtherState.h"
#include "data/world/SandboxWorld.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Town.h"
#include "gui/pieces/Rows.h"
#include "map/cityTileMap.h"
#include "shell/Game.h"
#include <algorithm>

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

// Blocks have much the same kinds of houses. Each view begins with another kind, so that the views differ.
static QStringList viewOf(const Sandbox::CityBlock &block)
{
    constexpr int wanted = 5;
    const int season = Game::World()->GetCurrentSeason();
    QStringList houses;
    for (const Sandbox::CityBuilding &building : block.buildings)
        if (building.IsHouse())
            houses << cityTileMap::GetBuildingSpriteNameBySeason(season, building.buildingType);
    houses.removeDuplicates();
    if (!houses.isEmpty())
        std::rotate(houses.begin(), houses.begin() + block.blockID * wanted % houses.size(), houses.end());
    return houses.mid(0, wanted);
}

CityMapFrameWrapper::CityMapFrameWrapper(QQuickItem *parent)
    : SceneItem(parent)
    , blocks(Blocks())
{
    const Sandbox::City *town = Game::World()->GetCityByID(0);
    if (!town)
        return;
    city = town->cityName;
    for (const auto &block : town->blockList)
        views << viewOf(*block);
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
