#include "Settings.h"
#include "Files.h"
#include <QSettings>

namespace
{
QSettings store()
{
    return QSettings(Files::home() + "/settings.ini", QSettings::IniFormat);
}
} // namespace

int Settings::integer(const QString &name)
{
    return store().value(name).toInt();
}

QString Settings::text(const QString &name)
{
    return store().value(name).toString();
}

bool Settings::has(const QString &name)
{
    return store().contains(name);
}

void Settings::set(const QString &name, int value)
{
    store().setValue(name, value);
}

void Settings::set(const QString &name, const QString &value)
{
    store().setValue(name, value);
}

void Settings::remove(const QString &name)
{
    store().remove(name);
}
