#pragma once
#include <QStringList>

struct ObjectLevelConfig;

// What the next level of an appliance or of the storeroom changes, a line for each.
QStringList LevelChanges(const ObjectLevelConfig &now, const ObjectLevelConfig &next);
