#pragma once
#include "engine/Event.h"
#include "shell/states/GameState.h"
#include <QString>
#include <array>

class BattleMgr;
class LevelStatics;
struct PBViewShop;

enum BattleType {
    BattleType_Challenge, // a designed day
    BattleType_Daily, // today in one of the player's shops
    BattleType_Daily_ReEnter, // a past day again
    BattleType_Train, // one dish, to learn it
};

struct BattleStateParam : GameStateParam {
};

// The game state of a business day. Screens make their choices in the static members, then switch to it.
class BattleState : public GameState
{
public:
    BattleState();
    ~BattleState() override;
    void Enter(const GameStateParamPtr &param) override;
    void Exit() override;
    void Update() override;

    // The choices; they stay as they are from one day to the next.
    static constexpr size_t cardSlots = 5;
    static constexpr std::array<int, cardSlots> itemCards{117007, 117001, 117005, 117004, 117006}; // by slot
    inline static BattleType currentBattleType = BattleType_Challenge;
    inline static PBViewShop *currentShop = nullptr;
    inline static std::array<bool, cardSlots> currentCardItemId{}; // which cards are played
    inline static std::array<int, cardSlots> currentCardItemTarget{}; // on which appliance
    inline static QString dailyReEnterInstance_name;
    inline static int challengeInstanceID = 0;
    inline static int trainDishID = 0;

    inline static bool bTutorialModeQuitAsked = false; // the trained dish is done, the day about to end
    inline static bool IsPlayingPlayBack = false;
    inline static int CurSeed = 0;
    inline static BattleState *Instance = nullptr;

    // For the scene
    inline static Event<> OnEnter;
    inline static Event<> OnReadyToShow; // the day is about to be built: uncover it

    // While paused, the day stands still.
    void PauseGame() { PauseGame(!bPaused); }
    void PauseGame(bool bPause);
    void TryPauseGame(); // around a dialog: remembers whether the day was paused before, one level deep
    void TryResumeGame();
    bool IsPause() const { return bPaused; }

    BattleMgr *MyBattleMgr() const { return bInDay ? myBattleMgr.get() : nullptr; }
    LevelStatics *MyStatics() const { return myStatics.get(); } // of this day, or of the last one

    bool PreparePlayback(); // plays the stored record; false when there is none that can be read

private:
    void ReadyToShow();
    void PrepareBattle();

    std::unique_ptr<BattleMgr> myBattleMgr; // kept after the day, for its result
    std::unique_ptr<LevelStatics> myStatics;
    float LoadTime = 0;
    bool bInDay = false;
    bool bPaused = false;
    bool bPreviousPauseState = false;
    int reputationSubscription = 0;
};
