#include "CafeStarResultFrame.h"
#include "data/Texts.h"
#include "data/company/StarRanking.h"
#include "data/records/PBViewShop.h"
#include "design/GameConfig.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/pieces/Rows.h"
#include "online/RateInStoreMgr.h"
#include "screens/home/MainUIFrame.h"
#include <utility>

static const FrameClass<CafeStarResultFrame> starResult(GUIFrameID::CafeStarResultFrame);

namespace
{
constexpr int opening = 3003; // somebody brings the list

ShopRow rowOf(const PBViewShop &cafe)
{
    const int change = StarRanking::Change(cafe);
    const QString fate = Texts::Get(change > 0 ? "cafeStar_up" : change < 0 ? "cafeStar_down" : "cafeStar_maintain");
    return {.id = cafe.id,
            .object = "cafe_" + cafe.name,
            .picture = QStringLiteral("Textures/shop_%1").arg(cafe.npcShop ? GameIds::ShopType::teaShop : cafe.type),
            .name = cafe.name,
            .stars = cafe.GetStarForResult(),
            .line = Texts::Get("ranking_line", {QString::number(StarRanking::Points(cafe)), fate}),
            .selected = !cafe.npcShop};
}
} // namespace

CafeStarResultFrame::CafeStarResultFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void CafeStarResultFrame::RegisterHandlers()
{
    OnTop("BtnCloseMsg", [this] { HandlerBtnCloseMsg(); });
}

void CafeStarResultFrame::Active()
{
    isOver = false;
    GUIFrame::Active();
    CallWapperFunction("ShowResult");
}

void CafeStarResultFrame::OnActivated()
{
    UIUtil::ShowNPCDialog(opening, 0);
}

void CafeStarResultFrame::HandlerBtnCloseMsg()
{
    if (std::exchange(isOver, true))
        return;
    const int talk = StarRanking::Talk();
    const int record = StarRanking::TalkOfRecord();
    if (StarRanking::EndMonth())
        UIUtil::ShowCompeleteToast(Texts::Get("sys_hint_achievementStarDone"));
    Close();
    const auto askForRating = [] { RateInStoreMgr::GetInstance().RequestRate(MainUIFrame::AfterReport); };
    const auto praise = [record, askForRating] {
        record ? UIUtil::ShowNPCDialog(record, 0, askForRating) : MainUIFrame::AfterReport();
    };
    UIUtil::ShowNPCDialog(talk, 0, praise);
}

void CafeStarResultWrapper::ShowResult()
{
    std::vector<RowGroup> groups;
    int stars = -1;
    for (const PBViewShop *cafe : StarRanking::All()) {
        if (std::exchange(stars, cafe->GetStarForResult()) != cafe->GetStarForResult())
            groups.push_back({.title = QString::number(stars) + Texts::Get("cafeStar_star")});
        groups.back().rows << rowOf(*cafe);
    }
    cafes = {groups.begin(), groups.end()};
    emit changed();
}

#include "moc_CafeStarResultFrame.cpp"
