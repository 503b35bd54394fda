#include "NewsFrame.h"
#include "data/PhoneNews.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Services.h"
#include "shell/StringResMgr.h"

static const FrameClass<NewsFrame> news(GUIFrameID::NewsFrame);

void NewsWrapper::Init()
{
    turn(0);
}

void NewsWrapper::turn(int by)
{
    const int count = std::max(1, int(PhoneNews::newsList.size()));
    newsIdx = newsIdx < count ? (newsIdx + by + count) % count : 0;
    emit changed();
}

QString NewsWrapper::line() const
{
    return PhoneNews::newsList.empty() ? StringResMgr::GetMutiText("news_none")
                                       : PhoneNews::newsList[std::min(size_t(newsIdx), PhoneNews::newsList.size() - 1)];
}

QString NewsWrapper::page() const
{
    return PhoneNews::newsList.size() < 2 ? QString()
                                          : QStringLiteral("%1 / %2").arg(newsIdx + 1).arg(PhoneNews::newsList.size());
}

#include "moc_NewsFrame.cpp"
