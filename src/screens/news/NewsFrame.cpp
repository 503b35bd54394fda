#include "NewsFrame.h"
#include "data/Texts.h"
#include "data/world/SandboxWorld.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Services.h"
#include "shell/Game.h"

static const FrameClass<NewsFrame> news(GUIFrameID::NewsFrame);

int NewsWrapper::Count() const
{
    return int(Game::World()->news.size());
}

QString NewsWrapper::Line() const
{
    return newsIdx < Count() ? Texts::Written(Game::World()->news[size_t(newsIdx)]) : Texts::Get("news_none");
}

#include "moc_NewsFrame.cpp"
