#pragma once
#include <QQuickItem>
#include <functional>
#include <initializer_list>

// What lies under a point of the window, seen from the top. Hidden and disabled items and clipped parts don't count.
namespace Pick
{
QQuickItem *topmost(QQuickItem *root, QPointF scenePoint, const std::function<bool(QQuickItem *)> &test);
bool isButton(const QQuickItem &item); // has a TapHandler
bool takesTaps(const QQuickItem &item); // a button, list, text input, blocker
QQuickItem *widget(QQuickItem *uiRoot, QPointF scenePoint); // takes them
// Has an int property `pickLayer` with one of these values: how scene objects are found for taps and drops.
QQuickItem *onLayers(QQuickItem *root, QPointF scenePoint, std::initializer_list<int> layers);
} // namespace Pick
