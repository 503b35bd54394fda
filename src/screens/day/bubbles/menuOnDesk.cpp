#include "menuOnDesk.h"
#include "day/BattleState.h"
#include "gui/frames/GUIFrameMgr.h"
#include "guidance/NewbieGuideMgr.h"
#include "shell/Game.h"

void menuOnDesk::Tap(QVector2D)
{
    const NewbieGuideMgr &guides = *Game::NewbieGuideMgr();
    const bool isPaused = BattleState::Instance && BattleState::Instance->IsPause();
    if ((isPaused && !guides.IsDoingGuide()) || guides.IsDongGuideOfExclusiveClick())
        return;
    Game::GUIFrameMgr()->GUIMsgMgr().SendMsg("BtnBattlePriceListMsg");
}

#include "moc_menuOnDesk.cpp"
