#include "JoinChefContestFrame.h"
#include "ChefsView.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "gui/frames/ids/Events.h"

static const FrameClass<JoinChefContestFrame> joinChefContest(GUIFrameID::JoinChefContestFrame);

JoinChefContestFrame::JoinChefContestFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
}

void JoinChefContestFrame::RegisterHandlers()
{
    On("SelectOtherMsg", [this](const GUIMsg &msg) { Select(msg._int); });
    On("TryStartContestMsg", [this] { ChefsView::Challenge(selectedPeopleId); });
    On("CloseContestMsg", [this] {
        Close();
        if (!Mgr().IsActive(GUIFrameID::MainUIFrame))
            Mgr().Active(GUIFrameID::MainUIFrame);
    });
}

void JoinChefContestFrame::Active()
{
    GUIFrame::Active();
    Select(ChefsView::Next());
}

void JoinChefContestFrame::Select(int person)
{
    selectedPeopleId = person;
    CallWapperFunction("selectPeople", person);
}
