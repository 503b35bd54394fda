#pragma once
#include "gui/frames/GUIFrame.h"

// The choice of an opponent on a screen of its own.
class JoinChefContestFrame : public GUIFrame
{
public:
    explicit JoinChefContestFrame(int frameId);
    void Active() override;

protected:
    void RegisterHandlers() override;

private:
    void Select(int person);

    int selectedPeopleId = 0;
};
