#include "TestListFrame.h"
#include "design/GameDesignHolder.h"
#include "engine/Later.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Common.h"
#include "people/cards/PeopleRows.h"
#include "shell/Game.h"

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
    enum Tab { Rising, Falling, People };
    constexpr int count = 20;
    if (tab() == People) {
        QVariantList people;
        for (const auto &[id, person] : Game::GDHolder()->GetAllPeopleConfs())
            people << PersonRow::Of(*person);
        return listPopulator.InitTableView(people);
    }
    QVariantList numbers;
    for (int i = 1; i <= count; ++i) {
        if (tab() == Rising)
            numbers << i;
        else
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
