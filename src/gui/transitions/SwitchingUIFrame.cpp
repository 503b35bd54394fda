#include "SwitchingUIFrame.h"
#include "engine/Later.h"
#include "engine/scene/Template.h"
#include "engine/scene/Tween.h"
#include "gui/effects/UIObjectFly.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Common.h"
#include "shell/Game.h"
#include "shell/states/GameStateMgr.h"

static const FrameClass<SwitchingUIFrame> switching(GUIFrameID::SwitchingFrame);

SwitchingUIFrame::SwitchingUIFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    isCompanion = true;
}

void SwitchingUIFrameWrapper::FadeIn()
{
    Tween::run(this, Tween::Alpha, 0.0, 1.0, 0.3);
    // The scene may also be left without a mask, and then nobody calls FadeOut.
    Later::everyFrame(this, [this] {
        const GameState *state = Game::GameStateMgr()->ActiveState();
        const bool isSwitching = !state || state->ID() == ST_SWITCHING;
        if (!isSwitching)
            setVisible(false);
        return isSwitching;
    });
}

void SwitchingUIFrameWrapper::FadeOut()
{
    setVisible(false);
}

void SwitchingUIFrameWrapper::LayOutCubes()
{
    constexpr double interval = 4, delay = 0.02;
    std::vector<UIObjectFly> cubes;
    const auto add = [&](QPointF place) {
        if (QQuickItem *cube = Template::instantiate("Prefab/BattleFieldGridShine", this))
            cubes.push_back(
                {.item = cube, .dest_1 = place, .dest_2 = place, .bFadeIn = true, .bDestoryAfterComplete = false});
    };
    add({});
    if (cubes.empty())
        return;
    const QSizeF cell = cubes.front().item->size() + QSizeF(interval, interval);
    const int columns = int(width() / cell.width()), rows = int(height() / cell.height());
    const QPointF start((width() - columns * cell.width() + interval) / 2,
                        (height() - rows * cell.height() + interval) / 2);
    for (int i = 0; i < rows; ++i)
        for (int j = 0; j < columns; ++j) {
            if (i + j > 0)
                add({});
            UIObjectFly &cube = cubes.back();
            cube.item->setPosition(start);
            cube.item->setOpacity(0);
            if ((i + j) % 2)
                cube.item->setProperty("color", QColor(Qt::yellow));
            cube.dest_1 = start + QPointF(0, i * cell.height());
            cube.dest_2 = cube.dest_1 + QPointF(j * cell.width(), 0);
            cube.delay_of_step_one = delay * i;
            cube.delay_of_step_two = delay * (i + j);
        }
    UIObjectFly::Play(cubes);
}

#include "moc_SwitchingUIFrame.cpp"
