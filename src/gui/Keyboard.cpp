#include "Keyboard.h"
#include "engine/Pick.h"
#include "engine/device/Pointer.h"
#include "engine/scene/SceneHost.h"
#include <QCoreApplication>
#include <QMouseEvent>
#include <QQuickWindow>
#include <algorithm>

namespace
{
struct Key {
    int code;
    const char *role;
};
constexpr Key keys[] = {
    {Qt::Key_Escape, "goesBack"}, {Qt::Key_Back, "goesBack"}, {Qt::Key_Return, "goesOn"}, {Qt::Key_Enter, "goesOn"}};

// From the top down. True: it was found, or what blocks taps blocks keys as well.
bool search(QQuickItem &item, const char *role, QQuickItem *&found)
{
    if (!item.isVisible() || !item.isEnabled())
        return false;
    QList<QQuickItem *> children = item.childItems();
    std::stable_sort(children.begin(), children.end(),
                     [](const QQuickItem *a, const QQuickItem *b) { return a->z() < b->z(); });
    if (std::any_of(children.rbegin(), children.rend(), [&](QQuickItem *child) { return search(*child, role, found); }))
        return true;
    if (item.property(role).toBool())
        found = &item;
    return found || item.property("blocks").toBool();
}

void tap(QQuickItem &button)
{
    const QPointF place = button.mapRectToScene(button.boundingRect()).center();
    const QQuickItem *top = Pick::widget(SceneHost::uiRoot(), place);
    if (!top || !(top == &button || button.isAncestorOf(top)))
        return; // a lesson wants something else first
    QQuickWindow *window = button.window();
    for (const QEvent::Type type : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease}) {
        const bool isDown = type == QEvent::MouseButtonPress;
        QMouseEvent event(type, place, window->mapToGlobal(place), Qt::LeftButton,
                          isDown ? Qt::LeftButton : Qt::NoButton, Qt::NoModifier);
        QCoreApplication::sendEvent(window, &event);
    }
}
} // namespace

void Keyboard::Update()
{
    QQuickItem *root = SceneHost::uiRoot();
    const auto key =
        std::find_if(std::begin(keys), std::end(keys), [](const Key &one) { return Pointer::keyWentDown(one.code); });
    if (!root || key == std::end(keys))
        return;
    QQuickItem *button = nullptr;
    search(*root, key->role, button);
    if (button)
        tap(*button);
}
