#include "Screen.h"
#include <QGuiApplication>
#include <QQuickItem>
#include <QRegularExpression>

namespace
{
QString plain(QString text)
{
    static const QRegularExpression markup("<[^>]*>|\\[[0-9a-fA-F]{6}\\]|\\[-\\]");
    return text.remove(markup).simplified();
}

bool isSeen(const QQuickItem *item)
{
    return item->isVisible() && item->opacity() > 0;
}

void describe(const QQuickItem *item, int depth, QStringList &lines)
{
    if (!isSeen(item))
        return;
    const QString text = plain(item->property("text").toString());
    const QRectF window(0, 0, item->window()->width(), item->window()->height());
    const bool inside = item->mapRectToScene(item->boundingRect()).intersects(window) || item->size().isEmpty();
    const bool told = inside && (!item->objectName().isEmpty() || !text.isEmpty());
    if (told)
        lines += QString(depth * 2, ' ') + item->objectName()
            + (text.isEmpty() ? QString() : (item->objectName().isEmpty() ? "\"" : " \"") + text + '"')
            + (item->isEnabled() ? "" : " (off)");
    for (const QQuickItem *child : item->childItems())
        describe(child, depth + told, lines);
}

void collect(const QQuickItem *item, QStringList &texts)
{
    if (!isSeen(item))
        return;
    if (const QString own = plain(item->property("text").toString()); !own.isEmpty()) {
        texts += own;
        return;
    }
    for (const QQuickItem *child : item->childItems())
        collect(child, texts);
}

void collectNames(const QQuickItem *item, QStringList &names)
{
    if (!isSeen(item))
        return;
    if (!item->objectName().isEmpty())
        names.prepend(item->objectName());
    for (const QQuickItem *child : item->childItems())
        collectNames(child, names);
}
} // namespace

QQuickWindow *Screen::window()
{
    for (QWindow *window : QGuiApplication::topLevelWindows())
        if (auto *shown = qobject_cast<QQuickWindow *>(window); shown && shown->isVisible())
            return shown;
    return nullptr;
}

void Screen::draw()
{
    QQuickWindow *shown = window();
    if (!shown)
        return;
    shown->update();
    QEvent request(QEvent::UpdateRequest);
    QCoreApplication::sendEvent(shown, &request);
}

QString Screen::textOf(const QQuickItem *item)
{
    QStringList texts;
    collect(item, texts);
    return texts.join(' ');
}

QString Screen::nameOf(const QQuickItem *item)
{
    while (item && item->objectName().isEmpty())
        item = item->parentItem();
    return item ? item->objectName() : QString();
}

QString Screen::describe()
{
    QStringList lines;
    if (const QQuickWindow *shown = window())
        ::describe(shown->contentItem(), 0, lines);
    return lines.isEmpty() ? "nothing" : lines.join('\n');
}

QStringList Screen::names()
{
    QStringList names;
    if (const QQuickWindow *shown = window())
        collectNames(shown->contentItem(), names);
    return names;
}
