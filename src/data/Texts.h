#pragma once
#include <QString>
#include <QStringList>

// Texts of the operations in the player's language.
namespace Texts
{
QString Get(const QString &key, const QStringList &arguments = {}); // {0}, {1} and so on take the arguments
// What is saved keeps its keys, and is written in the language in which it is read: its texts, and names for their {0}.
QString Keep(const QStringList &texts, const QStringList &names = {});
QString Written(const QString &kept); // older saves keep the words themselves
// As a clock shows a span: whole days and hours, or days, are left out.
QString MinSec(double seconds);
QString HourMinSec(double seconds);
} // namespace Texts
