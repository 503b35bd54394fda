#include "UIPosterMgr.h"
#include "data/DataSysUser.h"
#include "data/Deeds.h"
#include "data/Texts.h"
#include "design/UIFormat.h"
#include "gui/frames/GUIFrameID.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"

namespace
{
bool isLessonFromHelp()
{
    return Lessons::running && Lessons::fromHelp;
}

bool isStoryTold()
{
    const GUIFrameMgr *frames = Game::GUIFrameMgr();
    return frames
        && (frames->IsActive(GUIFrameID::WorldEventFrame) || frames->IsActive(GUIFrameID::NPCDialogFrame)
            || (Lessons::running && !isLessonFromHelp()));
}

QString figuresOfShop()
{
    const PBViewShop *shop = Game::User() ? Game::User()->GetViewShopRunByPlayer() : nullptr;
    return shop ? Texts::Get("poster_shop",
                             {UIUtil::GetCashString(shop->IncomeOfLastDay()),
                              UIUtil::GetCashString(shop->thisMonthIncome), QString::number(shop->pointsCurMonth)})
                : QString();
}
} // namespace

UIPosterMgr::UIPosterMgr(QQuickItem *parent)
    : SceneItem(parent)
{
    Instance = this;
}

UIPosterMgr::~UIPosterMgr()
{
    if (Instance == this)
        Instance = nullptr;
}

void UIPosterMgr::AddPoster(int type, const QString &info)
{
    if (type <= none || type > headHunt)
        return;
    posters.append(QVariantMap{{"type", type}, {"info", type == shopInfo ? figuresOfShop() : info}});
    emit postersChanged();
}

void UIPosterMgr::onUpdate(double seconds)
{
    if (!bAutoMove || isStoryTold())
        return;
    timeShown += seconds;
    if (timeShown > showDuration)
        Step(1);
}

void UIPosterMgr::Step(int by)
{
    const int count = int(posters.size());
    timeShown = 0;
    if (count < 2)
        return;
    currentPosterIdx = (currentPosterIdx + by + count) % count;
    emit moved();
}

void UIPosterMgr::Swipe(int by)
{
    if (bAutoMove && !isStoryTold())
        Step(by);
    if (isLessonFromHelp())
        happened(Deed::PosterTouched);
}

void UIPosterMgr::Move2Poster(int destType)
{
    currentPosterIdx = 0;
    for (int i = 0; i < posters.size(); ++i)
        if (posters[i].toMap()["type"] == destType) {
            currentPosterIdx = i;
            break;
        }
    bAutoMove = false;
    emit moved();
}

void UIPosterMgr::Tap()
{
    if (isLessonFromHelp())
        happened(Deed::PosterTouched);
    bAutoMove = true;
    timeShown = 0;
    emit moved();
}

#include "moc_UIPosterMgr.cpp"
