#pragma once
#include "data/user/UserPart.h"

struct PBViewEmployee;
struct PBViewShop;

// Who works for the company, and in which shop.
class UserEmployees : public virtual UserPart
{
public:
    bool IsPlayerEmployee(int id) const;
    PBViewEmployee *GetEmployee(int characterId) const;
    // Null: none. The player's is the shop that he runs, with a post there or without.
    const PBViewShop *WorkPlaceOf(const PBViewEmployee &employee) const;
    int GetEmployeeCount() const;
    int GetEmployeeCountWithoutTemp() const;
    bool HasAnyTempLabor() const;
    bool IsAnyEmployeeInBadMood() const;
    bool IsFirstColleagueIdle() const; // hired, and not sent to a shop yet
    int GetPlaces() const; // for everybody, the player among them
    bool CanGetMoreEmployee() const { return GetEmployeeCount() < GetPlaces(); }
    bool IsAnyPostFree() const; // in any of the shops
    const PBViewShop *ClosesWithout(const PBViewEmployee &one) const; // the shop where nobody else works; null: none
    int CalcSalaryWhenEmploy(int id) const; // what somebody of the town asks for
    int GetEmployeeCondition(int id) const; // by how selfless they are: 1 moderate, 2 less, 3 more; 0: not of the town
    bool IsPlayerFriendOrLover(int charId) const; // somebody of the town
    bool EmploySomeone(int id, int salary);
    bool EmployTemp(int id, int wage, int shopId);
    bool FireSomeOne(int id);
    void SuspendEmployee(PBViewEmployee &ve);
    void RecoverEmployee(PBViewEmployee &ve);
    static bool CanCome(const PBViewEmployee &one, const PBViewShop &shop); // without leaving another
    bool AssignEmployee2Shop(int characterId, int shopId, int idx, bool bForce);
    void PlacePlayer(); // where he runs the shop; without a post if all are taken
    // Somebody of a full shop takes the player's post elsewhere, so that he can come. Null: there is no need.
    const PBViewEmployee *SubstituteFrom(const PBViewShop &from) const; // who would go; null: nobody has to
    const PBViewEmployee *SendSubstitute(const PBViewShop &from);
    void DismissEmployeeFromShop(int characterId, int shopId, int idx, bool bShouldSave);
    void RemoveEmployeeFromShop(int shopId, int characterId);
};
