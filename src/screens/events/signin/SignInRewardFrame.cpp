#include "SignInRewardFrame.h"
#include "data/PlayerEvents.h"
#include "data/user/gifts/SignIn.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Events.h"

static const FrameClass<SignInRewardFrame> signInReward(GUIFrameID::SignInRewardFrame);

SignInRewardFrame::SignInRewardFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    needResBarType = eWithoutClander;
}

void SignInRewardFrame::RegisterHandlers()
{
    On("GetRewardMsg", [] { SignIn::Take(1, SignIn::Alone); });
    OnTop("BtnCloseMsg", [this] {
        PlayerEvents::news();
        Close();
    });
}
