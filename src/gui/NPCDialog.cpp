#include "GUIFrameID.h"
#include "GUIFrameMgr.h"
#include "UIToasts.h"
#include "shell/Game.h"

void UIUtil::ShowNPCDialog(int, int, CommonDlg::ProcessConfirm, int, bool)
{
    Game::GUIFrameMgr()->Active(GUIFrameID::NPCDialogFrame);
}

void UIUtil::ShowNPCDialog(const QString &, int, CommonDlg::ProcessConfirm, int, bool)
{
    Game::GUIFrameMgr()->Active(GUIFrameID::NPCDialogFrame);
}
