#pragma once
#include "design/configs/PeopleConfigs.h"
#include "gui/frames/GUIFrame.h"
#include <array>

// Where every new game begins: the player becomes somebody, and that somebody gets a shop.
class CreatePlayerRoleFrame : public GUIFrame
{
public:
    explicit CreatePlayerRoleFrame(int frameId);
    static CreatePlayerRoleFrame *instance();
    inline static int bForceCreate = 0; // the server is to replace the slot that it has

    void Active() override;
    static PeopleConfig *roleParam(); // the one who is being made: the open record's own; null before
    void OnDisableGuide(); // begins without lessons
    void TakeName(const QString &surname, const QString &given); // that the player has typed
    void Begin(); // writes the first player data, saves the new game and leaves
    void Forget() { unfinished = {}; } // who was left half made, once another game is played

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
    void Leave(); // for the saves; whoever comes back finds what was made
    void PrepareNewGame();
    void ChangePart(int part, int step);
    void ChangeGender();
    void ChangeName();
    void DrawName();
    void SetName(const QString &surname, const QString &given);
    bool HasFavoriteFood() const; // or says so
    void Decide();
    void EnterHome();
    void ChooseGoal(int goal);

    struct Appearance {
        QString surName;
        QString givenName;
        rolePartsNew::BodyPartParam look;
    };
    std::array<Appearance, 2> genders; // as they were left for the other one
    bool isNameTyped = false; // then it goes with both
    PeopleConfig unfinished;
    int curStep = 0; // 1: still being made
};
