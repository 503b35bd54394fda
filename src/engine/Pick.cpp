#include "Pick.h"
#include <algorithm>

namespace
{
QQuickItem *search(QQuickItem *item, QPointF point, const std::function<bool(QQuickItem *)> &test)
{
    if (!item->isVisible() || !item->isEnabled() || (item->clip() && !item->contains(point)))
        return nullptr;
    QList<QQuickItem *> children = item->childItems();
    std::stable_sort(children.begin(), children.end(), [](QQuickItem *a, QQuickItem *b) { return a->z() < b->z(); });
    auto child = children.rbegin();
    const auto below = [&](bool behind) -> QQuickItem * {
        for (; child != children.rend() && ((*child)->z() < 0) == behind; ++child)
            if (QQuickItem *found = search(*child, (*child)->mapFromItem(item, point), test))
                return found;
        return nullptr;
    };
    if (QQuickItem *found = below(false))
        return found;
    if (item->contains(point) && test(item))
        return item;
    return below(true);
}
} // namespace

QQuickItem *Pick::topmost(QQuickItem *root, QPointF scenePoint, const std::function<bool(QQuickItem *)> &test)
{
    return root ? search(root, root->mapFromScene(scenePoint), test) : nullptr;
}

QQuickItem *Pick::widget(QQuickItem *uiRoot, QPointF scenePoint)
{
    return topmost(uiRoot, scenePoint, [uiRoot](QQuickItem *item) {
        // A MouseArea has an `enabled` of its own, which isEnabled() doesn't know.
        return item != uiRoot && item->acceptedMouseButtons() != Qt::NoButton && item->property("enabled").toBool();
    });
}

QQuickItem *Pick::onLayers(QQuickItem *root, QPointF scenePoint, std::initializer_list<int> layers)
{
    return topmost(root, scenePoint, [layers](QQuickItem *item) {
        const QVariant layer = item->property("pickLayer");
        return layer.isValid() && std::find(layers.begin(), layers.end(), layer.toInt()) != layers.end();
    });
}
