#include "ResMgr.h"
#include "engine/files/Files.h"
#include "engine/files/Resources.h"
#include "engine/files/Settings.h"
#include <exception>
#include <utility>

namespace
{
void tell(const std::vector<ResListener> &all, const QByteArray &asset)
{
    for (const ResListener &listener : all)
        try {
            listener.callback(asset, listener.param);
        } catch (const std::exception &error) {
            qCritical("ResourceMgr Exception: %s", error.what());
        }
}
} // namespace

QString ResMgr::LocalBundlePath()
{
    return Files::root();
}

QString ResMgr::RemoteBundlePath()
{
    const QString server = Settings::text("bundleServer");
    return server.isEmpty() ? QStringLiteral("http://localhost:8002/test/") : server;
}

QByteArray ResMgr::LoadRes(const QString &path)
{
    for (const QString &file : {Resources::picture(path), Resources::sound(path)})
        if (!file.isEmpty())
            return Files::read(file);
    return Resources::text(path);
}

void ResMgr::GetResAsync(const QString &name, ResListener listener)
{
    if (!listener.callback)
        return qWarning("listener is null: ");
    requests[name].push_back(std::move(listener));
}

void ResMgr::GetAsset(const QString &resName, const QString &bundleName, ResListener listener, bool isAsync,
                      int queueId, int priority)
{
    if (resName.isEmpty())
        return qWarning("res name is null");
    if (!listener.callback)
        return qWarning("listener is null: ");
    if (const QByteArray asset = TryGetAsset(resName); !asset.isNull())
        return listener.callback(asset, listener.param);
    const QString name = resName.toLower();
    std::vector<ResListener> &waiting = listeners[name];
    waiting.push_back(std::move(listener));
    if (waiting.size() > 1)
        return;
    bundleMgr.GetBundle(
        bundleName.toLower() + ".bundle",
        {.resName = name,
         .callback = [this](const QString &res, const QByteArray &asset) { OnBundleLoaded(res, asset); },
         .loadAsync = isAsync,
         .queueId = queueId,
         .priority = priority});
}

void ResMgr::GetAssetAsync(const QString &resName, const QString &bundleName, ResListener listener, int queueId)
{
    GetAsset(resName, bundleName, std::move(listener), true, queueId);
}

void ResMgr::GetBundle(const QString &bundleName, BundleListener listener)
{
    bundleMgr.GetBundle(bundleName, std::move(listener));
}

void ResMgr::OnBundleLoaded(const QString &resName, const QByteArray &asset)
{
    if (const auto waiting = listeners.extract(resName))
        tell(waiting.mapped(), asset);
}

void ResMgr::Update()
{
    bundleMgr.Update();
    for (const auto &[name, waiting] : std::exchange(requests, {}))
        tell(waiting, LoadRes(name));
}

void ResMgr::ShutDown()
{
    listeners.clear();
    requests.clear();
    bundleMgr.Clear();
}

void ResMgr::ClearAllCachedAsset()
{
    ShutDown();
}
