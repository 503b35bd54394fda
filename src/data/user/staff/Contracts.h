#pragma once
#include "data/user/UserPart.h"

// The end of a temporary labourer's days.
class UserContracts : public virtual UserPart
{
public:
    int tempParam = 0; // temporary labourer whose contract is being decided

    void EmployeeResign(int characterId);
    void AskAboutTrialAgain(); // when the game was closed on that question
    void ShowTurnTemp2EmployeeCost();
    void OnConfirmTurnTemp2Employee();
    void OnUseManaDone4TurnTemp2Employee();
    void OnEmployeeResign();
    bool TurnTempLabor2Employee(int characterId, int salary);
};
