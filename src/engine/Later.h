#pragma once
#include <QObject>
#include <functional>

// Delayed calls in scaled game time, stepped by App. They go with their owner, and go on while it is hidden.
namespace Later
{
using Action = std::function<void()>;

void call(QObject *owner, double seconds, Action action); // 0: in the next frame; calls add up
void callByName(QObject *owner, double seconds, const char *operation);
void everyFrame(QObject *owner, std::function<bool()> step); // each frame until it returns false
void cancel(QObject *owner); // all that it has pending
bool isPending(const QObject *owner);

void update(double seconds); // App's
void clear();
} // namespace Later
