#include "NewsFrame.h"
#include "data/PhoneNews.h"
#include "data/Texts.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Services.h"

static const FrameClass<NewsFrame> news(GUIFrameID::NewsFrame);

int NewsWrapper::Count() const
{
    return int(PhoneNews::newsList.size());
}

QString NewsWrapper::Line() const
{
    return newsIdx < Count() ? PhoneNews::newsList[size_t(newsIdx)] : Texts::Get("news_none");
}

#include "moc_NewsFrame.cpp"
