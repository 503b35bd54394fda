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

// What the dialogue screen shows: it reads this when it opens, and again at "StartNPCDialogMsg" while it is open.
struct NPCDialog {
    int scenarioId = 0; // 0: messageStr alone
    QString messageStr;
    int roleId2Replace = 0;
    CommonDlg::ProcessConfirm proccessConfirm; // when it ends
    int param1 = 0; // fills the first line of some scripts
    QString name; // of somebody who has left, and took the name along that the player gave; empty: as they are called
};
extern NPCDialog npcDialog;

// A story scenario, or one text, in the dialogue screen; a running one is replaced.
void ShowNPCDialog(int scenarioID, int npcRoleID, CommonDlg::ProcessConfirm onConfirm = {}, int param1 = 0,
                   const QString &name = {});
void ShowNPCDialog(const QString &msg, int npcRoleID, CommonDlg::ProcessConfirm onConfirm = {}, int param1 = 0);
void FriendSays(const QString &msg, CommonDlg::ProcessConfirm onConfirm = {}); // the friend of childhood days

bool HasServer(); // else the player is told
void ShowNetWorking(const QString &textKey);
void CloseNetWorking();
} // namespace UIUtil
