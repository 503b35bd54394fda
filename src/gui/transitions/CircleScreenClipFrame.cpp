#include "CircleScreenClipFrame.h"
#include "engine/device/TimeSource.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"
#include "engine/scene/Template.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/UIScreen.h"
#include "gui/frames/ids/Common.h"
#include "shell/Game.h"
#include <QEasingCurve>

static const FrameClass<CircleScreenClipFrame> circle(GUIFrameID::CirleScreenClipAnim);

namespace
{
void keepSceneDark(bool dark)
{
    QQuickItem *mask = findItem(SceneHost::scene(), "darkMask");
    if (!dark)
        destroyItem(mask);
    else if (!mask)
        Template::instantiate("UI/template/BlackScreen", SceneHost::scene(),
                              {{"objectName", "darkMask"}, {"z", 10000}});
}

void runCircle(bool dark)
{
    if (auto *circle = Game::GUIFrameMgr()->Get<CircleScreenClipFrame>(GUIFrameID::CirleScreenClipAnim))
        circle->StartAnim(dark);
}
} // namespace

void UIUtil::DarkScreenByScreenAnim()
{
    runCircle(true);
}

void UIUtil::LightenScreenByScreenAnim()
{
    runCircle(false);
}

CircleScreenClipFrame::CircleScreenClipFrame(int frameId)
    : GUIFrame(frameId)
{
    haveShowAnimation = false;
    isCompanion = true;
}

void CircleScreenClipFrame::StartAnim(bool dark)
{
    bDarkScreen = dark;
    time = 0;
    Mgr().Active(ID());
}

void CircleScreenClipFrame::Active()
{
    GUIFrame::Active();
    time = 0;
    show();
}

void CircleScreenClipFrame::Update()
{
    time += TimeSource::delta();
    show();
    if (time < duration)
        return;
    keepSceneDark(bDarkScreen);
    Close();
}

void CircleScreenClipFrame::show()
{
    const double way = QEasingCurve(QEasingCurve::InOutQuad).valueForProgress(qMin(1., time / duration));
    CallWapperFunction("SetOpening", bDarkScreen ? 1 - way : way);
    if (!bDarkScreen)
        keepSceneDark(false); // the closed circle covers it now
}

void CircleScreenClipWrapper::SetOpening(double part)
{
    opening = part;
    emit changed();
}

#include "moc_CircleScreenClipFrame.cpp"
