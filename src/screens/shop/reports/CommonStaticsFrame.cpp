#include "CommonStaticsFrame.h"
#include "data/records/PBShopParts.h"
#include "data/world/SandboxWorld.h"
#include "design/GameConfig.h"
#include "design/UIFormat.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Shop.h"
#include "shell/Game.h"
#include <algorithm>

static const FrameClass<CommonStaticsFrame> statics(GUIFrameID::CommonStaticsFrame);

CommonStaticsFrame::CommonStaticsFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    instance = this;
}

CommonStaticsFrame::~CommonStaticsFrame()
{
    instance = nullptr;
}

void CommonStaticsFrame::RegisterHandlers()
{
    On("BtnCloseStaticsFrameMsg", [this] { Close(); });
}

void CommonStaticsFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("Init");
}

void CommonStaticsFrame::Show(const QString &caption, std::vector<PBShopStatics> books)
{
    if (!instance)
        return;
    const Sandbox::World &world = *Game::World();
    instance->caption = caption;
    instance->datas.clear();
    for (int day = 1; day <= GameConfig::maxDaysPerMonth; ++day) {
        int sum = 0;
        for (const PBShopStatics &row : books)
            if (row.parm1 == world.year && row.parm2 == world.month && row.parm3 == day)
                sum += row.data;
        instance->datas.push_back({QString::number(day), day, sum});
    }
    instance->Mgr().Active(instance->ID());
}

void CommonStaticsWrapper::Init()
{
    const CommonStaticsFrame &frame = *CommonStaticsFrame::instance;
    const int today = Game::World()->day;
    caption = frame.caption;
    int highest = 1;
    for (const auto &item : frame.datas)
        highest = std::max(highest, item.data);
    bars.clear();
    for (const auto &item : frame.datas)
        bars << QVariantMap{{"name", item.name},
                            {"value", item.data},
                            {"text", item.data > 0 || item.nameIdx < today ? UIUtil::Grouped(item.data) : QString()},
                            {"share", double(item.data) / highest}};
    emit changed();
}

#include "moc_CommonStaticsFrame.cpp"
