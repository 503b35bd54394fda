#pragma once
#include "shell/states/GameState.h"

// The pause before the login in which all other screens are built.
class DownloadState : public GameState
{
public:
    DownloadState()
        : GameState(ST_DOWNLOAD)
    {
    }
    void Enter(const GameStateParamPtr &param) override;
    void Update() override;

    // From the adverts: is an opening advert on its way? It is not worth waiting for otherwise.
    void Wait4SplashAD(bool bWait) { maxTime = bWait ? 4 : 0.1f; }
    void BundleLoadOver(); // nothing more to wait for; ignored once the state is left

    // Fetches what the server has newer than this device. The state does not wait for it.
    void StartDownload();
    static void InitCubePrefabs(); // names the templates of CubePrefabMgr that there are
    float DownloadProcess() const { return downloadProcess; }

private:
    void OnChecksumDownloaded(const QString &list);
    static QString GetFileURL(const QString &bundleName);

    float timer = 0;
    float maxTime = 2;
    float downloadProcess = 0;
};
