#include "Bench.h"
#include "support/OffscreenStage.h"
#include <QQmlComponent>
#include <stdexcept>

namespace
{
const Bench::Row galleryUpdate("gallery_update", "ms", 2, [] {
    OffscreenStage scene;
    App::Create();
    App::Instance()->Start(false);
    QQmlComponent gallery(&scene.engine, QUrl("qrc:/qt/qml/Game/gui/gallery/Gallery.qml"));
    const std::unique_ptr<QObject> page(gallery.create());
    if (!page)
        throw std::runtime_error(gallery.errorString().toStdString());
    qobject_cast<QQuickItem *>(page.get())->setParentItem(&scene.stage);
    for (int i = 0; i < 60; ++i)
        scene.frame();
    const double cost = Bench::median(600, [&scene] { scene.frame(); });
    App::Destroy();
    return cost;
});
} // namespace
