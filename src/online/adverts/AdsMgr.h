#pragma once
#include "RewardVideoAdTopOn.h"
#include <QObject>
#include <functional>

// Rewards for watched adverts, by placement: "instanceBuff", "getGiftBox", "getGoal", "getDiamond", "recruit",
// "tigerMachineReward". They share one advert: what was loaded for one can be shown for any.
class AdsMgr : public QObject, RewardVideoAdTopOn::Listener
{
    Q_OBJECT
public:
    using Action = std::function<void()>;
    struct Asker {
        Action redraw = {}; // after the reward: Redraw("RefreshUI") of a frame does nothing once that is closed
        Action unwatched = {}; // there was none, or it was closed early: whoever waits goes on without
        bool mustWatch = false; // what the adverts buy has no other limit: nobody gets it without them
    };

    AdsMgr();
    ~AdsMgr() override;

    // Shows an advert. Once it was watched `then` is given and saved, whatever is on the screen by then; who has
    // bought the adverts off gets it at once. Nothing else of a screen belongs into `then`.
    //
    //     AdsMgr::Reward("getGoal", {.redraw = Redraw("RefreshIncome")}, [] { … });
    static void Reward(const QString &placement, Asker asker, Action then);
    // A real day has only so many of these two, with a while between them. Refused, the player is told why.
    static void RewardDiamonds(Asker asker);
    static void RewardGiftBox(Asker asker);

    static void TryLoadRewardAd(const QString &placement); // when a screen is about to offer one
    static void ReloadAllAds() { } // the network is back: the next offer loads its advert anyway
    static bool IsAdLoaded(const QString &placement); // worth offering

    // The opening advert, where a build has one: it is shown as soon as it is there. False: there is none to wait for.
    inline static bool bHasSplashAD = false;
    static bool LoadSplashAD(Action failed);

private:
    struct Show {
        int slot = 0;
        Asker asker;
        Action then;
        bool isEarned = false;
    };
    static constexpr double patience = 30; // seconds for a load
    void load(const QString &placement);
    void OnRewardVideoAdLoad() override;
    void OnRewardVideoAdLoadFailed(const QString &errCode) override;
    void OnVideoComplete() override;
    void OnAdClose() override;

    int loads = 0; // begun
    enum { notLoaded, loading, loaded } state = notLoaded;
    QString scenario; // the placement that it was loaded for
    Show current; // without `then` none is on the screen
    int subscription = 0;
};
