#pragma once
#include <QVector3D>

// How the device is held. One without such a sensor, as most desktops are, stays level.
namespace Gyroscope
{
void Turn(bool on); // measures only while it is on
inline QVector3D attitude; // Euler degrees, 0 to 360
inline QVector3D rotationRate; // degrees a second
} // namespace Gyroscope
