#pragma once
#include "data/user/UserPart.h"
#include "engine/DateTime.h"
#include <QString>

// Real days: sign-in and adverts.
class UserDays : public virtual UserPart
{
public:
    DateTime serverDt; // date of reference of sign-in and offline benefits

    void UpdataPerSec(int delta);
    void FollowCalendar(); // at home: a new day brings its gifts, tickets and tasks
    void ShiftTimes(qint64 ms); // that was set forward, or back: what is under way has lasted as long as before
    void ClampFutureTimes(); // what was noted while the device's clock ran ahead began just now
    void UpdateLastGamingDate();
    void UpdateServerDateTime(DateTime dt);
    void CalcSignIn();
    int GetAvailableSignInReward() const;
    bool IsAnySignInOrNBReward2Get() const;
    QString GetNewRewardAdTimeLeft(const QString &adName) const;
    bool CanPlayRewardAd(const QString &adName) const;
    QString WhyNoRewardAd(const QString &adName) const; // none left today, or too soon after the last one
    void CountRewardAd(const QString &adName); // one less for today, and a while until the next
    int GetHirePeopleAdvPlayedTimes(int peopleId) const; // -1: the person has no entry
    void IncreaseHirePeopleAdvPlayedTimes(int peopleId);
    void AddHirePeopleAdvPlayedTimes(int peopleId);
    bool NoMoreAdv2HireToday() const { return false; }
    void IncreaseAdvShopItemAdvTimes(int itemId);
    int GetAdvShopItemAdvTimes(int itemId) const;
    void ResetAdvShopItemAdvTimes(int itemId);
};
