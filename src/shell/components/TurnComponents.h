#pragma once
#include "LifeComponents.h"
#include <QRectF>
#include <QVector3D>

// Small parts that turn the object they lie in.
class TurnComponent : public ObjectComponent
{
    Q_OBJECT

protected:
    QVector3D angles() const; // Euler degrees; a camera's own, if the object is one
    void setAngles(const QVector3D &degrees);
};

class AutoRotate : public TurnComponent
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double speed MEMBER speed) // degrees per second
    Q_PROPERTY(QVector3D axis MEMBER axis) // one of x, y and z
    Q_PROPERTY(bool bPulseRotate MEMBER bPulseRotate) // half a turn every 3 seconds instead

public:
    Q_INVOKABLE void Play() { bPaused = false; }
    Q_INVOKABLE void Stop() { bPaused = true; }
    bool IsPaused() const { return bPaused; }

protected:
    void onUpdate(double seconds) override;

private:
    double speed = 5;
    QVector3D axis;
    bool bPulseRotate = false;
    bool bPaused = false;
    double timeSinceLastMove = 0;
};

// Tilts its object, within limits, as the device is tilted.
class GyroController : public TurnComponent
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVector3D baseAngle MEMBER baseAngle)
    Q_PROPERTY(QVector3D angleMin MEMBER angleMin)
    Q_PROPERTY(QVector3D angleMax MEMBER angleMax)

protected:
    void componentComplete() override;
    void onEnable() override;
    void onDisable() override;
    void onUpdate(double seconds) override;

private:
    QVector3D baseAngle;
    QVector3D angleMin;
    QVector3D angleMax;
    QVector3D lastRotAngles;
};

// To try a device's gyroscope by hand: turns a camera a little and shows the rate of turning.
class GyroTest : public TurnComponent
{
    Q_OBJECT
    QML_ELEMENT

protected:
    void onStart() override;
    void onUpdate(double seconds) override;

private:
    QVector3D lastRotation;
};
