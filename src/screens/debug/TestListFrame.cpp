#include "TestListFrame.h"
#include "engine/Later.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameID.h"

static const FrameClass<TestListFrame> list(GUIFrameID::TestListFrame);

TestListFrame::TestListFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
    haveShowAnimation = false;
}

void TestListFrame::RegisterHandlers()
{
    On("ClostTestMsg", [this] { Close(); });
    On("SwitchTestTabMsg", [this](const GUIMsg &msg) { CallWapperFunction("SwitchTab", msg._int); });
}

void TestListFrame::Active()
{
    GUIFrame::Active();
    CallWapperFunction("Init");
}

void TestListFrameWrapper::Init()
{
    Later::call(this, 0.1, [this] { RefreshUI(); });
}

void TestListFrameWrapper::RefreshUI()
{
    enum Tab { Rising, Falling };
    constexpr int count = 20;
    QVariantList numbers;
    for (int i = 1; i <= count; ++i) {
        if (tab() == Rising)
            numbers << i;
        else if (tab() == Falling)
            numbers << count + 1 - i;
    }
    listPopulator.InitTableView(numbers);
}

void TestListFrameWrapper::SwitchTab(int tab)
{
    TestListFrame::currentTab = tab;
    emit changed();
    RefreshUI();
}

#include "moc_TestListFrame.cpp"
