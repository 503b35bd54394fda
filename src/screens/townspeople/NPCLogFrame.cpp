#include "NPCLogFrame.h"
#include "CityBlockNPCDetailFrame.h"
#include "data/world/town/Character.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Town.h"

static const FrameClass<NPCLogFrame> npcLog(GUIFrameID::NPCLogFrame);

NPCLogFrame::NPCLogFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
}

void NPCLogFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("RefreshUI");
}

void NPCLogFrame::RegisterHandlers()
{
    On("BtnCloseNPCLogMsg", [this] { Close(); });
}

void NPCLogWrapper::RefreshUI()
{
    const Sandbox::Character *one = CityBlockNPCDetailFrame::Info();
    lines = one ? one->log : QStringList();
    emit changed();
}

#include "moc_NPCLogFrame.cpp"
