#include "RankFrame.h"
#include "data/GameServer.h"
#include "data/Texts.h"
#include "design/GameDesignHolder.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Services.h"
#include "gui/pieces/Rows.h"
#include "online/HttpSender.h"
#include "screens/home/BuildState.h"
#include "shell/Game.h"

static const FrameClass<RankFrame> rank(GUIFrameID::RankFrame);

RankFrame::RankFrame(int frameId)
    : GUIFrame(frameId)
{
    Instance = this;
    isModal = true;
    haveShowAnimation = false;
    needResBarType = eWithoutClander;
}

RankFrame::~RankFrame()
{
    Instance = nullptr;
}

void RankFrame::RegisterHandlers()
{
    On("BtnCloseRankMsg", [this] { CloseAndReturn(); });
    On("SwitchRankTabMsg", [this](const GUIMsg &msg) { CallWapperFunction("changeType", msg._int); });
    On("ClickCafetMsg", [this](const GUIMsg &msg) { CallWapperFunction("OnSelectedCafe", msg._int); });
    On("prevRankPageMsg", [this] { Turn(-1); });
    On("nextRankPageMsg", [this] { Turn(1); });
    On("ShowRankResultMsg", [this] {
        bShowLastSeason = !bShowLastSeason;
        CallWapperFunction("RefreshLastSeasonIdentifier");
        Try2GetCafeRankData(Season(), 0);
    });
    On("ShowExplainationMsg", [this] {
        if (startPageIndex == Incomes)
            CallWapperFunction("ShowExplainationPage1");
        else
            UIUtil::ShowCommonDialog(Texts::Get("cookScoreRankRule"), {});
    });
}

void RankFrame::Active()
{
    GUIFrame::Active();
    selectedRank_MyRank = -1;
    CallWapperFunction("changeType", Incomes);
}

bool RankFrame::IsAvailable()
{
    const BuildState *home = BuildState::Active();
    return GameServer::client && home && home->IsRankAvaiable();
}

int RankFrame::Season() const
{
    enum { current = 1, last = 2 };
    return bShowLastSeason ? last : current;
}

void RankFrame::OnCafeActivated()
{
    bShowLastSeason = false;
    CallWapperFunction("RefreshLastSeasonIdentifier");
    Try2GetCafeRankData(Season(), 0);
}

void RankFrame::Turn(int pages)
{
    const bool isIncome = startPageIndex == Incomes;
    const int page = (isIncome ? selectedRankPage : selectedCookRankPage) + pages;
    if (page >= 0)
        isIncome ? Try2GetCafeRankData(Season(), page) : Try2GetCookScoreRankData(page);
}

void RankFrame::Try2GetCafeRankData(int type, int page)
{
    if (!IsAvailable())
        return;
    askedPage = page;
    HttpSender::SendGetCafeRank(type, selectedCafeType, page);
}

void RankFrame::Try2GetCookScoreRankData(int page)
{
    if (!IsAvailable())
        return;
    askedPage = page;
    HttpSender::SendGetCookScoreRank(page);
}

void RankFrame::RefreshRankDataOfPage1(int, int shopType, const std::vector<DailyInstanceRecord> &data, int myRank)
{
    cafeDailyIncomeRankData[shopType] = data;
    if (shopType != selectedCafeType || startPageIndex != Incomes)
        return; // the player looks at another ranking by now
    selectedRankPage = askedPage;
    selectedRank_MyRank = myRank;
    if (IsActive())
        CallWapperFunction("ShowRankContent");
}

void RankFrame::RefreshRankDataOfPage2(const std::vector<CookScoreRecord> &data, int myRank)
{
    cookScoreRankData = data;
    selectedCookRank_MyRank = myRank;
    if (startPageIndex != Cooks)
        return;
    selectedCookRankPage = askedPage;
    if (IsActive())
        CallWapperFunction("ShowRankContent");
}

RankRow RankRow::Of(const DailyInstanceRecord &day, int place)
{
    const auto number = [](int value) { return QString::number(value); };
    RankRow row{
        .place = place,
        .person = {day.body, day.gender, 0},
        .isKnown = true,
        .name = day.charName,
        .icon = "Atlas/Common/coin",
        .value = UIUtil::Grouped(day.income),
        .shop = day.shopName,
        .stars = day.stars,
        .facts = {
            RewardRow{.icon = "Atlas/Common/icon_popular", .name = Texts::Get("rank_level", {number(day.reputation)})},
            RewardRow{.icon = "Atlas/Common/icon_clock", .name = Texts::Get("rank_seconds", {number(day.duration)})},
            RewardRow{.icon = "Atlas/Common/ui_people", .name = Texts::Get("rank_guests", {number(day.customerCount)})},
            RewardRow{.icon = "Atlas/Common/icon_calendar", .name = day.date}}};
    for (const QString &word : {day.populars, day.skills})
        if (!word.isEmpty())
            row.words << word;
    for (const auto &dish : day.dishesDone)
        if (Game::GDHolder()->GetDishConfig(dish.type))
            row.made << RewardRow{.icon = UIUtil::GetDishPicture(dish.type), .count = dish.count};
    return row;
}

RankRow RankRow::Of(const CookScoreRecord &cook, int place)
{
    RankRow row{.place = place,
                .person = {cook.body, cook.gender, 0},
                .isKnown = !cook.shopScore.empty(),
                .name = cook.playerName,
                .icon = "Atlas/Common/icon_dish",
                .value = UIUtil::Grouped(cook.totalScore)};
    for (const auto &[type, score] : cook.shopScore)
        if (const ShopConfig *shop = Game::GDHolder()->GetShopConfig(type))
            row.made << RewardRow{.icon = UIUtil::GetShopPicture(type),
                                  .name = shop->Name() + ' ' + Texts::Get("rank_points", {QString::number(score)})};
    return row;
}

void RankFrameWrapper::changeType(int tab)
{
    if (tab > RankFrame::Cooks)
        return UIUtil::ShowToast(Texts::Get("sys_hint_functionNotAvailable"));
    RankFrame &frame = *RankFrame::Instance;
    openType = frame.startPageIndex = tab;
    explains = false;
    if (tab == RankFrame::Cooks) {
        frame.selectedCookRankPage = 0;
        ShowRankContent();
        return frame.Try2GetCookScoreRankData(0);
    }
    if (shops.isEmpty())
        for (const ShopConfig *type : Game::GDHolder()->GetAllPlayerShops())
            if (type->bAvailable)
                shops << CategoryRow{.id = type->id,
                                     .object = QStringLiteral("cafe_%1").arg(type->id),
                                     .name = type->Name(),
                                     .icon = UIUtil::GetShopPicture(type->id)};
    if (!shops.isEmpty())
        OnSelectedCafe(shops.first().value<CategoryRow>().id);
}

void RankFrameWrapper::OnSelectedCafe(int type)
{
    RankFrame &frame = *RankFrame::Instance;
    shop = frame.selectedCafeType = type;
    frame.selectedRankPage = 0;
    frame.selectedRank_MyRank = -1;
    ShowRankContent();
    frame.OnCafeActivated();
}

void RankFrameWrapper::ShowRankContent()
{
    RankFrame &frame = *RankFrame::Instance;
    const bool isIncome = openType == RankFrame::Incomes;
    const int pageShown = isIncome ? frame.selectedRankPage : frame.selectedCookRankPage;
    const int myRank = isIncome ? frame.selectedRank_MyRank : frame.selectedCookRank_MyRank;
    rows.clear();
    const auto fill = [&](const auto &list) {
        for (const auto &record : list)
            rows << RankRow::Of(record, pageShown * RankFrame::itemPerPage + int(rows.size()) + 1);
    };
    isIncome ? fill(frame.cafeDailyIncomeRankData[shop]) : fill(frame.cookScoreRankData);
    empty = Texts::Get(RankFrame::IsAvailable() ? "rank_empty" : "sys_hint_functionNotAvailable");
    hasMore = rows.size() == RankFrame::itemPerPage;
    hasBefore = pageShown > 0;
    page = Texts::Get("rank_whichPage", {QString::number(pageShown + 1)});
    mine = myRank < 0 ? Texts::Get("rank_myRank_NO") : Texts::Get("rank_myRank", {QString::number(myRank + 1)});
    emit changed();
}

void RankFrameWrapper::RefreshLastSeasonIdentifier()
{
    season = Texts::Get(RankFrame::Instance->bShowLastSeason ? "rank_current" : "rank_result");
    emit changed();
}

void RankFrameWrapper::ShowExplainationPage1()
{
    explains = !explains;
    emit changed();
}

#include "moc_RankFrame.cpp"
