#include "FangChenMiFrame.h"
#include "data/GameServer.h"
#include "data/Texts.h"
#include "gui/UIUtil.h"
#include "gui/frames/GUIFrameFact.h"
#include "gui/frames/GUIFrameMgr.h"
#include "gui/frames/ids/Common.h"
#include "shell/Game.h"
#include <algorithm>

static const FrameClass<FangChenMiFrame> form(GUIFrameID::IdFangChenMiFrame);

namespace
{
FangChenMiFrame *frame()
{
    return Game::GUIFrameMgr()->Get<FangChenMiFrame>(GUIFrameID::IdFangChenMiFrame);
}
} // namespace

FangChenMiFrame::FangChenMiFrame(int frameId)
    : GUIFrame(frameId)
{
    isModal = true;
}

void FangChenMiFrame::RegisterHandlers()
{
    On("CloseFangChenMiMsg", [this] { CloseFangChenMiMsg(); });
}

void FangChenMiFrame::CloseFangChenMiMsg()
{
    if (!IsNameValid(name))
        UIUtil::ShowToast(Texts::Get("login_badName"));
    else if (!IsIdValid(id))
        UIUtil::ShowToast(Texts::Get("login_badId"));
    else
        GameServer::Ask(&GameServer::SendFangChenMiInfo, id, name);
}

bool FangChenMiFrame::IsNameValid(const QString &name)
{
    return name.size() >= 2 && name.size() <= 4
        && std::all_of(name.begin(), name.end(), [](QChar c) { return c >= QChar(0x4e00) && c <= QChar(0x9fbb); });
}

bool FangChenMiFrame::IsIdValid(const QString &id)
{
    constexpr int length = 18;
    return id.size() == length
        && std::all_of(id.begin(), id.end() - 1, [](QChar c) { return c >= QChar('0') && c <= QChar('9'); })
        && id.back() == getValidateCode(id.chopped(1));
}

QChar FangChenMiFrame::getValidateCode(const QString &digits)
{
    constexpr int weights[] = {7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2};
    int sum = 0;
    for (int i = 0; i < int(std::size(weights)); ++i)
        sum += weights[i] * digits[i].digitValue();
    return QChar("10X98765432"[sum % 11]);
}

bool FangChenMiFrame::CheckAge(const QString &id) const
{
    constexpr int lastChildYear = 17;
    return CalculateAge(id.mid(6, 4) + '-' + id.mid(10, 2) + '-' + id.mid(12, 2)) > lastChildYear;
}

int FangChenMiFrame::CalculateAge(const QString &birthDate) const
{
    const QDate birth = QDate::fromString(birthDate, Qt::ISODate);
    const QDate today = serverDt.clock().date();
    if (!birth.isValid())
        return 0;
    const bool isBeforeBirthday = std::pair(today.month(), today.day()) < std::pair(birth.month(), birth.day());
    return today.year() - birth.year() - (isBeforeBirthday ? 1 : 0);
}

void FangChenMiWrapper::OnNameInputComplete(const QString &name)
{
    frame()->name = name;
}

void FangChenMiWrapper::OnIdInputComplete(const QString &id)
{
    frame()->id = id;
}

#include "moc_FangChenMiFrame.cpp"
