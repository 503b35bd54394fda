#pragma once
#include "gui/frames/GUIFrame.h"

// The gifts of the week on a screen of their own.
class SignInRewardFrame : public GUIFrame
{
public:
    explicit SignInRewardFrame(int frameId);

protected:
    void RegisterHandlers() override;
};
