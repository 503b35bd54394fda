#pragma once
#include "CommonDlg.h"
#include <QString>

// Reports that need no answer, a story's words, and the cover while a server is asked.
namespace UIUtil
{
void ShowToast(const QString &message); // replaces the one on screen
void HideToast();
void ShowScrollToast(const QString &message); // a news line; waits for the one before
void ShowCompeleteToast(const QString &message); // a reached goal; waits for the one before

// A story scenario, or one text, in the dialogue screen; a running one is replaced.
void ShowNPCDialog(int scenarioID, int npcRoleID, CommonDlg::ProcessConfirm onConfirm, int param1,
                   bool bShowMainUIWhenDone);
void ShowNPCDialog(const QString &msg, int npcRoleID, CommonDlg::ProcessConfirm onConfirm, int param1,
                   bool bShowMainUIWhenDone);

void ShowNetWorking(const QString &textKey);
void CloseNetWorking();
} // namespace UIUtil
