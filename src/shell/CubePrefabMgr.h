#pragma once
#include <QString>
#include <map>

// Templates by a short name: the resource paths that Template opens. Null for a name that was not registered.
class CubePrefabMgr
{
public:
    // The first one of a name stays.
    void AddPrefab(const QString &name, const QString &path) { cubePrefabs.try_emplace(name, path); }
    void AddTrail(const QString &name, const QString &path) { trailPrefabs.try_emplace(name, path); }
    QString GetPrefab(const QString &name) const { return find(cubePrefabs, name); }
    QString GetTrail(const QString &name) const { return find(trailPrefabs, name); }

    QString CubePrefabNameForLocalPlayer;
    QString CubePrefabNameForRemotePlayer;

private:
    using Paths = std::map<QString, QString>;
    static QString find(const Paths &paths, const QString &name)
    {
        const auto path = paths.find(name);
        return path == paths.end() ? QString() : path->second;
    }

    Paths cubePrefabs;
    Paths trailPrefabs;
};
