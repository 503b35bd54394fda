#include "BootState.h"
#include "design/GameDesignHolder.h"
#include "engine/scene/SpriteProvider.h"
#include "gui/frames/GUIFrameFact.h"
#include "shell/App.h"
#include "shell/Game.h"
#include "shell/StringResMgr.h"
#include "shell/UIDebugger.h"
#include "shell/states/GameStateFactory.h"
#include "shell/states/GameStateMgr.h"
#include "shell/states/LogicSceneMgr.h"
#include "shell/states/OperationMgr.h"

static const StateClass<BootState> bootState;

void BootState::Enter(const GameStateParamPtr &)
{
    qInfo("Boot State Begin...");
    for (const char *layer : {"ground", "shop_bg", "shop_fg"}) // the title screen will show them
        SpriteProvider::expect(QString("Sprites/40003/view/") + layer);
    GamePrepare();
    Game::LogicSceneMgr()->SetOpMgr(nullptr);
    Mgr()->SwitchThroughLoading(ST_DOWNLOAD, "loading");
}

void BootState::GamePrepare()
{
    qInfo("Boot state, GamePrepare ");
    UIDebugger::UpdateUIDebugString("preparing", 1);
    App::StringResCtrl()->InitStringConfByJson();
    Game::GDHolder()->InitGameConfigWithLocalData();
    GuiAssetRegister::RegisterGuiFrameCommonAssetes();
    GUIFrameFact::BuildUndeadGUI();
    GUIFrameFact::BuildGlobalUI();
}
