#pragma once
#include "data/user/UserPart.h"
#include <QString>
#include <functional>

// Looking for new colleagues: a notice is put up, and soon applicants wait for half an hour.
namespace Recruiting
{
// Pays for a notice and puts it up. `then` hears whether an overtime card lay behind the board; it is in the bag.
void PutUpNotice(std::function<void(bool foundCard)> then);
void SkipWaiting(); // until the next notice; applicants who are still there stay
} // namespace Recruiting

// The timed search for applicants, as the record has it.
class UserRecruiting : public virtual UserPart
{
public:
    int GetSearchNewEmployeeCost() const;
    void StartSearchNewEmployee(int duration);
    bool CheckSearchNewEmployeeCompleted() const;
    void EndSearchNewEmployee();
    bool CheckSearchNewEmployeeResultExpired() const;
    void SearchNewEmployeeResultExpire();
    void GiveupSearchEmployeeResult() { SearchNewEmployeeResultExpire(); }
    bool IsLastSearchCoolDown() const;
    void CoolDownLastSearchAtOnce();
    QString GetSearchNewEmployeeTimeLeft() const;
    QString GetSearchNewEmployeeResultTimeLeft() const;
    QString GetRealSearchNewEmployeeResultTimeLeft() const;
};
