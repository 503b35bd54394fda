#pragma once
#include <QVector3D>

// The device's attitude. A phone build feeds it while it is on; a desktop has none and stays level.
namespace Gyroscope
{
inline bool isOn = false;
inline QVector3D attitude; // Euler degrees, 0 to 360
inline QVector3D rotationRate;
} // namespace Gyroscope
