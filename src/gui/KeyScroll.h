#pragma once

class QQuickItem;

// Lists go along with what Tab chooses.
namespace KeyScroll
{
QQuickItem *ListAround(const QQuickItem &item); // the innermost that scrolls; null when there is none
bool Turn(QQuickItem &list, double by); // as far as there is more; false at its end
void Reveal(const QQuickItem &item); // the whole of it, where its list has the room
} // namespace KeyScroll
