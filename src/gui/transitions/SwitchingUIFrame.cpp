#include "SwitchingUIFrame.h"
#include "engine/scene/Tween.h"
#include "gui/frames/GUIFrameFact.h"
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
}

void SwitchingUIFrameWrapper::FadeOut()
{
    setVisible(false);
}

void SwitchingUIFrameWrapper::onUpdate(double)
{
    // The scene may also be left without a mask, and then nobody calls FadeOut.
    const GameState *state = Game::GameStateMgr()->ActiveState();
    if (state && state->ID() != ST_SWITCHING)
        setVisible(false);
}

#include "moc_SwitchingUIFrame.cpp"
