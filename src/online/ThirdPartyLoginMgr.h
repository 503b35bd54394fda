#pragma once
#include <QString>

// Whose saves are played: the account and the channel that it came by.
class ThirdPartyLoginMgr
{
public:
    enum Channel { guest = 1, qq = 2, weChat = 3, google = 4, appStore = 5, facebook = 6, partner = 7 };
    enum LoginOS { android = 1, ios = 2, pc = 3 };
    enum LoginStatus { success = 1, noNetwork = 2, canceled = 3 };

    static ThirdPartyLoginMgr *GetInstance()
    {
        static ThirdPartyLoginMgr only;
        return &only;
    }
    static QString LatestSaveSlotKey(); // the setting that holds the channel's last played slot

    void TryLogin(int channel);
    void TryBindGuest(int channel); // the guest's saves are to belong to that channel's account
    void OnQQLoginFinished(int status, const QString &param);
    void TryLogout();
    QString GetUID() const;

    int currentOS = pc;
    int currentChannel = guest;
    QString userId3rdParty = "0";
    bool bLoginWithLocalInfo = false; // with an id that was kept on the device
    bool bBindOldGuestAccount = false;
    bool bBindingChannel = false; // the running login is to bind the guest, not to log in
    int guestBindNewChannel = -1;
    QString guestId; // kept while binding
    QString boundId; // the account that the guest's saves now belong to

private:
    ThirdPartyLoginMgr();
    void TryQuickLogin();
    void StartChannelLogin(int channel);
};
