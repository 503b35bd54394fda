#pragma once
#include <QObject>
#include <QString>
#include <map>

// Reward adverts by placement: "instanceBuff", "getGiftBox", "getGoal", "getDiamond", "recruit", "tigerMachineReward".
class AdsMgr : public QObject
{
    Q_OBJECT
public:
    AdsMgr();
    ~AdsMgr() override;

    static void TryLoadRewardAd(const QString &placement);
    static bool IsAdLoaded(const QString &placement);
    // Without a loaded one: a toast, and a new load.
    static void TryShowRewardAd(const QString &placement);

    void OnRewardAdCompleted();

private:
    enum State { None, Loading, Loaded };
    using Values = QMap<QString, QString>;
    void setUp();
    void onEvent(const QString &function, const Values &values);

    std::map<QString, State> placements;
    QString playing;
    int subscription = 0;
};
