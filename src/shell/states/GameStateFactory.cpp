#include "GameStateFactory.h"
#include "GameStateMgr.h"

namespace
{
std::vector<GameStateFactory::Maker> &makers()
{
    static std::vector<GameStateFactory::Maker> list;
    return list;
}
} // namespace

void GameStateFactory::addClass(Maker maker)
{
    makers().push_back(maker);
}

void GameStateFactory::Build(GameStateMgr &mgr)
{
    for (const Maker make : makers())
        mgr.Register(make());
}
