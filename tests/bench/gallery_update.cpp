#include "Bench.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/SpriteProvider.h"
#include "engine/scene/Template.h"
#include "shell/App.h"
#include "support/Clockwork.h"
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickRenderControl>
#include <QQuickWindow>
#include <stdexcept>

namespace
{
// All that a frame costs the GUI thread before the picture is drawn: animations, the game, layout, handing over.
const Bench::Row row("gallery_update", "ms", 2, [] {
    Clockwork clockwork;
    clockwork.install();
    QQuickRenderControl control;
    QQuickWindow window(&control);
    window.resize(1080, 1920);
    QQmlEngine engine;
    engine.addImportPath("qrc:/qt/qml");
    engine.addImageProvider("sprite", new SpriteProvider);
    Template::setEngine(&engine);

    QQuickItem stage(window.contentItem());
    stage.setSize(window.size());
    SceneHost host(&stage);
    App::Create();
    App::Instance()->Start(false);
    QQmlComponent gallery(&engine, QUrl("qrc:/qt/qml/Game/gui/gallery/Gallery.qml"));
    const std::unique_ptr<QObject> page(gallery.create());
    if (!page)
        throw std::runtime_error(gallery.errorString().toStdString());
    qobject_cast<QQuickItem *>(page.get())->setParentItem(&stage);

    const auto frame = [&] {
        clockwork.step();
        App::Step(Clockwork::frameSeconds);
        control.polishItems();
        control.sync();
    };
    for (int i = 0; i < 60; ++i)
        frame();
    const double cost = Bench::median(600, frame);
    App::Destroy();
    return cost;
});
} // namespace
