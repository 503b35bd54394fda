#include "Logger.h"
#include "engine/files/Files.h"
#include <QLoggingCategory>

namespace
{
Q_LOGGING_CATEGORY(dev, "game.dev", QtCriticalMsg)

void note(const char *topic, const QString &message)
{
    if (dev().isDebugEnabled())
        qCDebug(dev, "%s%s", topic, qPrintable(message));
}
} // namespace

void Logger::Log(const QString &message)
{
    note("", message);
}

void Logger::LogWarning(const QString &message)
{
    note("warning: ", message);
}

void Logger::LogError(const QString &message)
{
    qCWarning(dev, "error: %s", qPrintable(message));
}

void Logger::LogBattle(const QString &message)
{
    note("day: ", message);
}

void Logger::LogCharacter(const QString &message)
{
    note("people: ", message);
}

void Logger::LogNewbieGuide(const QString &message)
{
    note("guide: ", message);
}

QString Logger::getLogSavePath()
{
    Files::makeFolder(Files::logFolder());
    return Files::logFolder();
}
