#pragma once
#include "engine/Event.h"
#include <QString>
#include <functional>

// Loads one scene at a time by name and tells a listener, in a later frame, when it is there.
class LevelMgr
{
public:
    // It must not start another load: it is forgotten when it returns.
    using LevelListener = std::function<void(const QString &sceneName)>;

    void LoadLevel(const QString &sceneName, LevelListener listener);
    void Update();
    Event<> OnSceneMissing; // there is nothing to go on with
    void Shutdown();

private:
    LevelListener levelListener;
    bool loadingScene = false;
    QString loadingSceneName;
};
