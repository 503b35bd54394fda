#pragma once
#include <QString>

// What the game's code does, by topic. Players never hear it, the player tool and the tests hear of errors, and
// QT_LOGGING_RULES="game.dev=true" tells all.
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
