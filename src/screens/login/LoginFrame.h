#pragma once
#include "gui/frames/GUIFrame.h"
#include <vector>

// Consent, the device's login, the server's notices and the three save slots.
class LoginFrame : public GUIFrame
{
public:
    struct NoticeData {
        QString title;
        QString contetnt;
    };

    explicit LoginFrame(int frameId);
    static LoginFrame *Instance();
    static void BackToSlots(); // from a game that was not begun

    void OnActivated() override;
    void OnConfirmGuestLogin();
    void OnTryLoginSuccess(); // the account may play
    void OnGetNoticeDone() { ShowNextNotice(); }
    void On3rdPartyLoginSuccess();
    void OnLoginFailed() { CallWapperFunction("ShowAnim"); }
    void RefreshSaveSlotNames() { CallWapperFunction("RefreshSlotNames"); }

    int selectedSaveSlodId = 0;
    std::vector<NoticeData> allNotices; // still to show
    QString tapOpenId; // who the device says the player is; kept for the whole run

protected:
    void RegisterHandlers() override;

private:
    void ListenToConsent();
    void ListenToSlots();
    void InitialThirdPartySDK();
    void HandlelStartGameMsg();
    void HandleStartGameSlotMsg(int slot);
    void ShowSlotNames();
    static void GetSaveSlotNames();
    void ShowNextNotice();
    void DoLoadCloudSave();
    bool LoadExistGame(int slotId);
    void StartNewSave(int slot, bool force);
    void AskToStartNewSave(bool force);
    void OnConfirmDeleteSave();
};
