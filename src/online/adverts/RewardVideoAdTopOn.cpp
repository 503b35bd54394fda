#include "RewardVideoAdTopOn.h"
#include "engine/device/NativeSide.h"
#include <map>

namespace
{
std::map<QString, RewardVideoAdTopOn::Listener *> listeners; // by the id of the unit
} // namespace

void RewardVideoAdTopOn::Hear(const QString &function, const QMap<QString, QString> &values)
{
    static const std::map<QString, void (*)(Listener &, const NativeSide::Values &)> events = {
        {"whenJavaAdLoaded", [](Listener &l, const NativeSide::Values &) { l.OnRewardVideoAdLoad(); }},
        {"whenJavaAdLoadFailed",
         [](Listener &l, const NativeSide::Values &v) { l.OnRewardVideoAdLoadFailed(v.value("errorCode")); }},
        {"onRewardedVideoDidRewardSucess", [](Listener &l, const NativeSide::Values &) { l.OnVideoComplete(); }},
        {"onRewardedVideoAdClosed", [](Listener &l, const NativeSide::Values &) { l.OnAdClose(); }},
    };
    const auto event = events.find(function);
    if (event == events.end())
        return;
    const QString id = values.value("id");
    if (const auto listener = listeners.find(id); listener != listeners.end())
        event->second(*listener->second, values);
    else
        qInfo("no listener for the advert %s", qPrintable(id));
}

void RewardVideoAdTopOn::LoadRewardVideoAd(const QString &id, Listener &listener)
{
    listeners[id] = &listener;
    NativeSide::instance().call("loadRewardVideoAd", {{"id", id}});
}

void RewardVideoAdTopOn::ShowRewardVideoAd(const QString &id, const QString &scenario)
{
    NativeSide::instance().call("showRewardVideoAd", {{"id", id}, {"scenario", scenario}});
}

void RewardVideoAdTopOn::Forget(const Listener &listener)
{
    std::erase_if(listeners, [&listener](const auto &entry) { return entry.second == &listener; });
}

void SplashAdTopOn::LoadSplashAd(const QString &id, RewardVideoAdTopOn::Listener &listener)
{
    listeners[id] = &listener;
    NativeSide::instance().call("loadSplashAd", {{"id", id}});
}

void SplashAdTopOn::ShowSplashAd(const QString &id)
{
    NativeSide::instance().call("showSplashAd", {{"id", id}});
}
