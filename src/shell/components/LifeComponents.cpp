#include "LifeComponents.h"
#include "engine/Later.h"
#include "engine/device/TimeSource.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "shell/App.h"
#include "shell/Clock.h"

namespace
{
void setLayer(QQuickItem *item, int layer)
{
    item->setProperty("pickLayer", layer);
    for (QQuickItem *child : item->childItems())
        if (child->isVisible())
            setLayer(child, layer);
}
} // namespace

void ObjectComponent::destroySelf()
{
    destroyItem(object());
}

void Immortal::componentComplete()
{
    ObjectComponent::componentComplete();
    my_ref_ID = ++ref_ID;
    if (my_ref_ID > 1)
        return destroySelf();
    if (QQuickItem *stage = SceneHost::stage(); stage && object()) {
        reparentKeepingPlace(object(), stage);
        object()->setParent(stage);
    }
}

void DestoryAfterTime::onEnable()
{
    Later::call(this, duration, [this] { destroySelf(); });
}

void HideAfterTime::onEnable()
{
    if (ta)
        ta->stop();
    Later::call(this, duration, [this] { checkIfAlive(); });
}

void HideAfterTime::onDisable()
{
    Later::cancel(this);
}

void HideAfterTime::checkIfAlive()
{
    if (!ta)
        return destroySelf();
    ta->play();
    ta->whenFinished(this, [this] { destroySelf(); });
}

void DeActiveAfterStart::onUpdate(double)
{
    if (frame > 0)
        object()->setVisible(false);
}

void GameTimer::onUpdate(double)
{
    const double now = TimeSource::real();
    if (preTime == 0)
        preTime = now;
    const int passed = int(now - preTime);
    if (passed <= 0)
        return;
    preTime += passed;
    if (Clock *clock = App::Instance() ? App::TimeClock() : nullptr)
        clock->UpdatePerSec(passed);
}

void KeepLayer::onUpdate(double)
{
    setLayer(object(), layerId);
}

#include "moc_LifeComponents.cpp"
