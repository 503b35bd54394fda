#include "SysUtil.h"
#include "engine/device/TimeSource.h"
#include <QCryptographicHash>
#include <QRegularExpression>
#include <QSysInfo>
#include <QUuid>
#include <cmath>
#include <stdexcept>

namespace
{
int toInt(const QString &text)
{
    bool ok = false;
    const int value = text.trimmed().toInt(&ok);
    if (!ok)
        throw std::invalid_argument("not a number: \"" + text.toStdString() + "\"");
    return value;
}

DateTime fromUnix(qint64 seconds)
{
    return {DateTime::ticksAt1970 + seconds * 10'000'000};
}

qint64 toUnix(DateTime clock)
{
    return (clock.ticks - DateTime::ticksAt1970) / 10'000'000;
}
} // namespace

int SysUtil::StringToHash(QStringView name)
{
    quint32 hash = 0;
    for (const QChar letter : name) {
        hash = hash * 0x830 + letter.unicode();
        const quint32 top = hash & 0xF0000000;
        hash = (hash ^ top >> 24) & ~top;
    }
    return int(hash);
}

SysUtil::VersionCode SysUtil::GetVersionCode(const QString &text)
{
    return {toInt(text.section('.', 0, 0)), toInt(text.section('.', 1, 1)), toInt(text.section('.', 2))};
}

QString SysUtil::GetFourDigitsString(int value)
{
    return value < 0 || value > 9999 ? QString() : QString::number(value).rightJustified(4, '0');
}

DateTime SysUtil::LongToDateTime(qint64 ms)
{
    return DateTime::fromMs(ms);
}

DateTime SysUtil::ServerLongToDateTime(qint64 seconds)
{
    return fromUnix(seconds);
}

qint64 SysUtil::DateTimeToServerLong(DateTime clock)
{
    return toUnix(clock);
}

qint64 SysUtil::currentTimeMillis()
{
    return TimeSource::utc().ms() - DateTime{DateTime::ticksAt1970}.ms();
}

qint64 SysUtil::NowTicks()
{
    return toUnix(TimeSource::local()) - 8 * 3600;
}

double SysUtil::EndTime(qint64 endtime)
{
    return double(endtime - NowTicks());
}

int SysUtil::GetPassedSeconds(DateTime since)
{
    return int(TimeSource::local().secondsSince(since));
}

QString SysUtil::ToStandardDateTimeString(DateTime utc)
{
    return utc.clock().toLocalTime().toString("yyyy-MM-dd HH:mm:ss");
}

QString SysUtil::ParseSecondsToTime(int seconds)
{
    return QString::asprintf("%02d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

QString SysUtil::SecToStr(float seconds)
{
    const int whole = int(seconds);
    const int parts[] = {whole / 3600, whole / 60 % 60, whole % 60};
    const bool allThere = parts[0] && parts[1] && parts[2];
    QString text;
    for (int i = 0; i < (allThere ? 2 : 3); ++i)
        if (parts[i])
            text += QString::number(parts[i]);
    return text.isEmpty() ? QStringLiteral("0") : text;
}

QString SysUtil::CreateGUID()
{
    return QUuid::createUuid().toString(QUuid::Id128);
}

QString SysUtil::GetMD5Str(const QString &text)
{
    return QCryptographicHash::hash(text.toLatin1(), QCryptographicHash::Md5).toHex();
}

bool SysUtil::isValidEmail(const QString &text)
{
    static const QRegularExpression pattern(
        R"(^[\w\-.]+@((\[\d{1,3}\.\d{1,3}\.\d{1,3}\.)|(([\w\-]+\.)+))([a-zA-Z]{2,4}|\d{1,3})(\]?)$)");
    return pattern.match(text).hasMatch();
}

bool SysUtil::DetectEnterKeyInStr(const QString &text)
{
    return text.endsWith('\n');
}

bool SysUtil::isValidPassword(const QString &text)
{
    static const QRegularExpression pattern("^[/a-zA-z]+[/0-9]+$");
    return pattern.match(text).hasMatch();
}

QString SysUtil::RmEnterKeyInStr(QString text)
{
    while (text.endsWith('\n') || text.endsWith('\r'))
        text.chop(1);
    return text;
}

QString SysUtil::GetPureStr(const QString &text)
{
    static const QRegularExpression gaps("[\t -]");
    return text.toLower().trimmed().replace(gaps, "_");
}

bool SysUtil::StrPureEqual(const QString &a, const QString &b)
{
    return GetPureStr(a) == GetPureStr(b);
}

QString SysUtil::IntListToString(const std::vector<int> &list)
{
    QStringList parts;
    for (const int value : list)
        parts += QString::number(value);
    return parts.join(',');
}

std::vector<int> SysUtil::StringToIntList(const QString &text)
{
    std::vector<int> list;
    if (!text.isEmpty())
        for (const QString &part : text.split(','))
            list.push_back(toInt(part));
    return list;
}

std::optional<int> SysUtil::TryParseIntValue(const QString &text)
{
    bool ok = false;
    if (const int value = text.toInt(&ok); ok)
        return value;
    const float value = text.toFloat(&ok);
    return ok ? std::optional(int(std::nearbyint(value))) : std::nullopt;
}

float SysUtil::ParseStringToFloat(const QString &text)
{
    bool ok = false;
    const float value = text.toFloat(&ok);
    if (!ok)
        throw std::invalid_argument("not a number: \"" + text.toStdString() + "\"");
    return value;
}

QVector3D SysUtil::ParseStringToVector3(const QString &text)
{
    const QStringList parts = text.split(',');
    if (parts.size() != 3)
        return {};
    return {ParseStringToFloat(parts[0]), ParseStringToFloat(parts[1]), ParseStringToFloat(parts[2])};
}

bool SysUtil::IsEqual(float a, float b)
{
    return std::abs(a - b) < 0.00001f;
}

int SysUtil::FpsToMilliSec(int fps)
{
    return fps == 0 ? 0 : 1000 / fps;
}

int SysUtil::MilliSecToFps(int ms)
{
    return FpsToMilliSec(ms);
}

int SysUtil::GenFakeServerID()
{
    static int last = 0;
    return ++last;
}

QString SysUtil::ReportDeviceType()
{
    const QString type = QSysInfo::productType() == "ios" ? "ios" : "android";
    return QStringList{type, QSysInfo::prettyProductName(), QSysInfo::currentCpuArchitecture()}.join(',');
}

QColor SysUtil::HSL2RGB(float h, float s, float l)
{
    return s <= 0 ? QColor(Qt::white) : QColor::fromHslF(h, s, l);
}

QColor SysUtil::HSV2RGB(float h, float s, float v)
{
    return h < 0 || h >= 1 ? QColor(Qt::white) : QColor::fromHsvF(h, s, v);
}
