#include "NativeSide.h"
#include <QJsonDocument>
#include <QJsonObject>
#include <algorithm>

namespace
{
std::unique_ptr<NativeSide> &installed()
{
    static std::unique_ptr<NativeSide> side;
    return side;
}
} // namespace

NativeSide &NativeSide::instance()
{
    return *installed();
}

void NativeSide::install(std::unique_ptr<NativeSide> side)
{
    installed() = std::move(side);
}

bool NativeSide::exists()
{
    return bool(installed());
}

void NativeSide::Vibrate()
{
    if (CanVibrate())
        instance().call("vibrate");
}

void NativeSide::receive(const QString &json)
{
    const QJsonObject message = QJsonDocument::fromJson(json.toUtf8()).object();
    Values values;
    for (auto value = message.begin(); value != message.end(); ++value)
        values.insert(value.key(), value->toString());
    const QString function = values.take("function");
    const bool onlyTexts =
        std::all_of(message.begin(), message.end(), [](const QJsonValue &v) { return v.isString(); });
    if (function.isEmpty() || !onlyTexts || onEvent.empty())
        qWarning("@not suitable function for message from java:%s", qPrintable(json));
    else
        onEvent(function, values);
}
