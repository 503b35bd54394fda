#pragma once
#include "gui/frames/GUIFrame.h"

struct PeopleConfig;

// Where every new game begins: the player becomes somebody, and that somebody gets a shop.
class CreatePlayerRoleFrame : public GUIFrame
{
public:
    explicit CreatePlayerRoleFrame(int frameId);
    static CreatePlayerRoleFrame *instance();
    inline static int bForceCreate = 0; // the server is to replace the slot that it has

    void Active() override;
    void OnActivated() override;
    static PeopleConfig *roleParam(); // the one who is being made: the open record's own; null before
    void OnDisableGuide(); // begins without lessons
    void Begin(); // writes the first player data, saves the new game and leaves

    QString surName;
    QString givenName;
    int selectedFoodId = 0;
    int selectedGoalId = 0;
    bool bExtraSkillSelected = false; // start bonuses; nothing gives them yet
    bool bExtraMoneySelected = false;
    bool bExtraCharmSelected = false;

protected:
    void RegisterHandlers() override;

private:
    void ListenToLooks();
    void ListenToFavorites();
    void ListenToGoals();
    void PrepareNewGame();
    void ChangePart(int part, int step);
    void ChangeGender();
    void ChangeName();
    void DrawName();
    bool HasFavoriteFood() const; // or says so
    void Decide();
    void EnterHome();
    void ChooseGoal(int goal);

    int curStep = 0; // 1: still being made
};
