#include "Texts.h"
#include "shell/StringResMgr.h"
#include <cmath>

namespace
{
QString twoDigits(qint64 number)
{
    return QString::number(number % 60).rightJustified(2, '0');
}
} // namespace

QString Texts::Get(const QString &key, const QStringList &arguments)
{
    const QString text = StringResMgr::GetMutiText(key);
    return arguments.isEmpty() ? text : StringResMgr::Format(text, arguments);
}

QString Texts::MinSec(double seconds)
{
    const qint64 whole = qint64(std::abs(seconds));
    return twoDigits(whole / 60) + ':' + twoDigits(whole);
}

QString Texts::HourMinSec(double seconds)
{
    const qint64 hours = qint64(std::abs(seconds)) / 3600 % 24;
    return twoDigits(hours) + ':' + MinSec(seconds);
}
