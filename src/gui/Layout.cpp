#include "Layout.h"
#include "engine/SceneHost.h"
#include "engine/Template.h"

QQuickItem *Layout::open(const QString &path, double depth, bool visible)
{
    QQuickItem *uiRoot = SceneHost::uiRoot();
    QQuickItem *layout = Template::instantiate(path, uiRoot, {{"visible", visible}});
    if (!layout)
        return nullptr;
    if (layout->z() == 0)
        layout->setZ(depth);
    const auto fill = [layout, uiRoot] { layout->setSize(uiRoot->size()); };
    fill();
    QObject::connect(uiRoot, &QQuickItem::widthChanged, layout, fill);
    QObject::connect(uiRoot, &QQuickItem::heightChanged, layout, fill);
    return layout;
}
