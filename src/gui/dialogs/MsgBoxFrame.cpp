#include "MsgBoxFrame.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "shell/Game.h"

static const FrameClass<MsgBoxFrame> msgBox(GUIFrameID::MsgBoxFrame);

MsgBoxFrame::MsgBoxFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
}

void MsgBoxFrame::ShowMsgBox(const MsgBoxParam &param)
{
    Game::GUIFrameMgr()
        ->GetFrame(GUIFrameID::MsgBoxFrame)
        ->CallWapperFunction("InitMsgBox", QVariant::fromValue(param));
    Game::GUIFrameMgr()->Active(GUIFrameID::MsgBoxFrame);
}

void MsgBoxFrameWrapper::InitMsgBox(const MsgBoxFrame::MsgBoxParam &param)
{
    text = param.msg;
    OnConfirm.push_back(param.handler);
    emit changed();
}

void MsgBoxFrameWrapper::OnConfirmButtonClicked()
{
    Game::GUIFrameMgr()->DeActive(GUIFrameID::MsgBoxFrame);
    for (const auto &handler : OnConfirm)
        if (handler)
            handler();
}

#include "moc_MsgBoxFrame.cpp"
