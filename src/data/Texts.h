#pragma once
#include <QString>
#include <QStringList>

// Texts of the operations in the player's language.
namespace Texts
{
QString Get(const QString &key, const QStringList &arguments = {}); // {0}, {1} and so on take the arguments
// As a clock shows a span: whole days and hours, or days, are left out.
QString MinSec(double seconds);
QString HourMinSec(double seconds);
} // namespace Texts
