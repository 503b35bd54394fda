#include "Json.h"
#include <cmath>

int Json::integer(const QJsonValue &value)
{
    return int(std::trunc(real(value)));
}

double Json::real(const QJsonValue &value)
{
    return value.isString() ? value.toString().trimmed().toDouble() : value.toDouble();
}

bool Json::flag(const QJsonValue &value)
{
    if (value.isString()) {
        const QString word = value.toString().trimmed();
        return !word.isEmpty() && word.compare(QLatin1String("false"), Qt::CaseInsensitive) != 0;
    }
    return value.isDouble() || value.toBool();
}

QString Json::text(const QJsonValue &value)
{
    if (value.isDouble()) {
        const double number = value.toDouble();
        return number == std::trunc(number) ? QString::number(qint64(number)) : QString::number(number, 'g', 15);
    }
    if (value.isBool())
        return value.toBool() ? QStringLiteral("true") : QStringLiteral("false");
    return value.toString();
}

std::vector<int> Json::list(const QJsonValue &value)
{
    std::vector<int> numbers;
    for (const QJsonValue item : value.toArray())
        numbers.push_back(integer(item));
    return numbers;
}
