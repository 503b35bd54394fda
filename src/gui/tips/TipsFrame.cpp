#include "TipsFrame.h"
#include "design/GameConfig.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/ids/Common.h"
#include "shell/StringResMgr.h"

static const FrameClass<TipsFrame> tips(GUIFrameID::TipsFrame);

void TipsFrame::RegisterHandlers()
{
    On("CloseTipsMsg", [this] { Close(); });
    On("PrevTipMsg", [this] { CallWapperFunction("ShowPrevTip"); });
    On("NextTipMsg", [this] { CallWapperFunction("ShowNextTip"); });
}

void TipsWrapper::turn(int by)
{
    const int count = StringResMgr::CountOf("tip_");
    tipIdx = (tipIdx + by + count) % count;
    emit changed();
}

QString TipsWrapper::tip() const
{
    return StringResMgr::GetMutiText("tip_" + QString::number(tipIdx + 1));
}

QString TipsWrapper::page() const
{
    return QStringLiteral("%1 / %2").arg(tipIdx + 1).arg(StringResMgr::CountOf("tip_"));
}

#include "moc_TipsFrame.cpp"
