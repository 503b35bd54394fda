#include "BootState.h"
#include "design/GameDesignHolder.h"
#include "gui/GUIFrameFact.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/GameStateMgr.h"
#include "shell/LogicSceneMgr.h"
#include "shell/OperationMgr.h"
#include "shell/StringResMgr.h"

void BootState::Enter(const GameStateParamPtr &)
{
    qInfo("Boot State Begin...");
    GamePrepare();
    Game::LogicSceneMgr()->SetOpMgr(nullptr);
    Mgr()->SwitchThroughLoading(ST_DOWNLOAD, "loading");
}

void BootState::GamePrepare()
{
    qInfo("Boot state, GamePrepare ");
    App::StringResCtrl()->InitStringConfByJson();
    Game::GDHolder()->InitGameConfigWithLocalData();
    GuiAssetRegister::RegisterGuiFrameCommonAssetes();
    GUIFrameFact::BuildUndeadGUI();
    GUIFrameFact::BuildGlobalUI();
}
