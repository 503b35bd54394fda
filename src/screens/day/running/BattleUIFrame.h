#pragma once
#include "gui/frames/GUIFrame.h"

// The display over the kitchen while a business day runs. Its view shows the day's events and starts the serving.
class BattleUIFrame : public GUIFrame
{
public:
    explicit BattleUIFrame(int frameId);
    void Active() override;
    void DeActive() override;

    bool bReady2Go = false; // the goal panel is closed, so the pause menu may open

protected:
    void RegisterHandlers() override;

private:
    void RegisterMenu();
    void ChangeQueueCount();
    void ClickOnBeatBtn();
};
