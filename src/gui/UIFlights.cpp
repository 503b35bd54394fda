#include "UIFlights.h"
#include "engine/Random.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "flights/BezierVFX2D.h"
#include "gui/frames/Layout.h"
#include <functional>

namespace
{
std::function<void()> pendingRewardVfx;

void fly(QQuickItem *item, QPointF from, QPointF to, double duration)
{
    const double aside = Random::draw(50, 150);
    const double down = Random::draw(51, 101);
    BezierVFX2D::Fly(item,
                     {.startPosition = from,
                      .anchorPoint = from + QPointF(aside, down) * Layout::pixelsPerUnit,
                      .endPosition = to,
                      .duration = duration,
                      .delay = Random::drawFloat(0, 0.5f)});
}
} // namespace

void UIUtil::ShowGetRewardVfx(int type, int count, std::optional<QPointF> fromPos)
{
    struct Kind {
        const char *group;
        const char *picture;
    };
    static constexpr Kind kinds[] = {{"coinGroup", "Atlas/Common/coin"},
                                     {"manaGroup", "Atlas/Common/icon_magic"},
                                     {"powerGroup", "Atlas/Common/power"}};
    constexpr int most = 20;
    if (type < CoinVfx || type > SteminaVfx)
        return;
    const Kind &kind = kinds[type - CoinVfx];
    QQuickItem *screen = SceneHost::uiRoot();
    const QQuickItem *counter =
        itemAt(screen, QStringLiteral("HomePage_new(Clone)/TopArea/ResBar(Clone)/bar_bg/bg/%1/icon").arg(kind.group));
    if (!counter)
        return;
    const QPointF from = fromPos.value_or(screen->boundingRect().center());
    for (int i = 0; i < std::min(count, most); ++i)
        if (QQuickItem *icon = Template::instantiate("VFX/UI/FlyingIcon", screen, {{"path", kind.picture}}))
            fly(icon, from, centreIn(*counter, *screen), 2);
}

void UIUtil::PendingPlayRewardVfx(int type, int count, QPointF pos)
{
    pendingRewardVfx = [=] { ShowGetRewardVfx(type, count, pos); };
}

void UIUtil::PlayPendingRewardVfx()
{
    if (pendingRewardVfx)
        std::exchange(pendingRewardVfx, {})();
}

void UIUtil::FlyUIElement2Pos(QQuickItem *element, QPointF destPos)
{
    reparentKeepingPlace(element, SceneHost::uiRoot());
    fly(element, centreIn(*element, *SceneHost::uiRoot()), destPos, 1);
}
