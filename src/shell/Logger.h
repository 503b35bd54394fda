#pragma once
#include <QString>

// What the game's code does, by topic. Silent, unless the logging category "game.dev" is switched on
// (QT_LOGGING_RULES="game.dev=true").
namespace Logger
{
void Log(const QString &message);
void LogWarning(const QString &message);
void LogError(const QString &message);
void LogBattle(const QString &message);
void LogCharacter(const QString &message);
void LogNewbieGuide(const QString &message);
QString getLogSavePath(); // made when it is missing
} // namespace Logger
