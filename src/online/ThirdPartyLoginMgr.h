#pragma once
#include <QString>

// Whose saves are played: the account and the channel that it came by.
class ThirdPartyLoginMgr
{
public:
    enum Channel { guest = 1, qq = 2, weChat = 3, google = 4, appStore = 5, facebook = 6, partner = 7 };

    static ThirdPartyLoginMgr *GetInstance()
    {
        static ThirdPartyLoginMgr only;
        return &only;
    }

    int currentChannel = guest;
    QString userId3rdParty = "0";
    QString guestId; // kept when the guest's account is bound to another channel

private:
    ThirdPartyLoginMgr() = default;
};
