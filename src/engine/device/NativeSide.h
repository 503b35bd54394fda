#pragma once
#include "engine/Event.h"
#include <QMap>
#include <QString>
#include <memory>

// The device's own services (login, adverts): one call out, one event in. A phone build brings its own.
class NativeSide
{
public:
    using Values = QMap<QString, QString>;

    static NativeSide &instance(); // installed by the App
    static void install(std::unique_ptr<NativeSide> side);

    virtual ~NativeSide() = default;
    virtual void call(const QString &function, const Values &values = {}) = 0;

    static bool CanVibrate() { return exists() && instance().knowsVibration(); }
    static void Vibrate(); // a short one, where the device can

    // Comes in a later frame than the call, on the main thread.
    Event<const QString &, const Values &> onEvent;
    // One JSON text with "function" and texts only; anything else is a log line.
    void receive(const QString &json);

private:
    static bool exists();
    virtual bool knowsVibration() const { return false; }
};
