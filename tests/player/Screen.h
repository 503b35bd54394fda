#pragma once
#include <QQuickWindow>

// What a window shows, in words.
namespace Screen
{
QQuickWindow *window(); // the program's first
void draw(); // lists make their lines then, and what has just appeared finds its place
QString textOf(const QQuickItem *item); // its own or, for a button, all that stands in it; without markup
QString nameOf(const QQuickItem *item); // its own or that of what it is part of
QString describe(); // the visible named items and texts, nested
QStringList names(); // of the visible items, what lies above first
} // namespace Screen
