#include "FlyingCoins.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "gui/flights/BezierVFX2D.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/UIScreen.h"
#include "shell/Game.h"
#include <random>

namespace
{
// Not the game's own chance: the day has to go the same way whether it is seen or not.
int between(int least, int most)
{
    static std::minstd_rand source;
    return std::uniform_int_distribution(least, most)(source);
}
} // namespace

void FlyingCoins::Pay(QVector2D from, int price)
{
    QQuickItem *root = SceneHost::uiRoot();
    const QQuickItem *counter = root ? findItem(root, "coinIcon") : nullptr;
    if (!counter)
        return;
    const QPointF purse = UIUtil::GetUIPosition(from);
    const QPointF end = centreIn(*counter, *root);
    for (int i = 0; i < price; ++i) {
        QQuickItem *coin = Template::instantiate("VFX/UI/fx_fly_coin", root);
        if (!coin)
            return;
        const QPointF start = purse + QPointF(between(-100, 100), between(-30, 90));
        const QPointF bend = start + QPointF(between(-250, -80), between(80, 170));
        BezierVFX2D::Fly(coin,
                         {.startPosition = start,
                          .anchorPoint = bend,
                          .endPosition = end,
                          .duration = 2,
                          .delay = between(0, 500) / 1000.0},
                         [] { Game::GUIFrameMgr()->GUIMsgMgr().SendMsg("BattleEarnMoneyMsg"); });
    }
}
