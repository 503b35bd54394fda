#include "FlyingCoins.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "gui/flights/BezierVFX2D.h"
#include "gui/frames/GUIFrameMgr.h"
#include "shell/Game.h"
#include <algorithm>
#include <random>

namespace
{
// Not the game's own chance: the day has to go the same way whether it is seen or not.
int between(int least, int most)
{
    static std::minstd_rand source;
    return std::uniform_int_distribution(least, most)(source);
}

// Over the whole kitchen, and below what the player opens meanwhile.
QQuickItem *payments()
{
    QQuickItem *root = SceneHost::uiRoot();
    return root ? findItem(root, "payments") : nullptr;
}
} // namespace

// They spring out at both sides of the sum, so that it can be read.
void FlyingCoins::Pay(const QQuickItem &from, int price)
{
    constexpr int mostCoins = 6;
    QQuickItem *sky = payments();
    const QQuickItem *counter = sky ? findItem(SceneHost::uiRoot(), "coinIcon") : nullptr;
    if (!counter)
        return;
    const QPointF purse = centreIn(from, *sky);
    const QPointF end = centreIn(*counter, *sky);
    for (int i = 0; i < std::min(price, mostCoins); ++i) {
        QQuickItem *coin = Template::instantiate("VFX/UI/fx_fly_coin", sky);
        if (!coin)
            return;
        const int side = i % 2 ? 1 : -1;
        const QPointF start = purse + QPointF(side * between(90, 130), between(-40, 40));
        BezierVFX2D::Fly(coin,
                         {.startPosition = start,
                          .anchorPoint = start + QPointF(side * between(60, 160), between(20, 120)),
                          .endPosition = end,
                          .duration = 2,
                          .delay = between(0, 500) / 1000.0},
                         [] { Game::GUIFrameMgr()->GUIMsgMgr().SendMsg("BattleEarnMoneyMsg"); });
    }
}

void FlyingCoins::ShowSum(const QQuickItem &over, int money)
{
    QQuickItem *sky = payments();
    if (!sky || money <= 0)
        return;
    QQuickItem *sum =
        Template::instantiate("UI/CustomerLeaveEffect", sky, {{"payMoney", '+' + QString::number(money)}, {"z", 1}});
    const QPointF corner = centreIn(over, *sky) - QPointF(sum->width(), sum->height()) / 2;
    sum->setPosition({std::clamp(corner.x(), 0.0, std::max(0.0, sky->width() - sum->width())), corner.y()});
}
