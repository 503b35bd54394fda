#include "Layout.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"

QQuickItem *Layout::open(const QString &path, double depth, QVariantMap properties)
{
    QQuickItem *uiRoot = SceneHost::uiRoot();
    if (!uiRoot)
        return nullptr;
    properties.insert({{"width", uiRoot->width()}, {"height", uiRoot->height()}});
    QQuickItem *layout = Template::instantiate(path, uiRoot, properties);
    if (!layout)
        return nullptr;
    if (layout->z() == 0)
        layout->setZ(depth);
    const auto fill = [layout, uiRoot] { layout->setSize(uiRoot->size()); };
    QObject::connect(uiRoot, &QQuickItem::widthChanged, layout, fill);
    QObject::connect(uiRoot, &QQuickItem::heightChanged, layout, fill);
    return layout;
}
