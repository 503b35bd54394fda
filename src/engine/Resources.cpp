#include "Resources.h"
#include <QCoreApplication>
#include <QFile>
#include <QResource>

namespace
{
QString find(const QString &path, const char *ending)
{
    static const bool registered = QResource::registerResource(QCoreApplication::applicationDirPath() + "/game.rcc");
    if (!registered)
        qWarning("game.rcc is missing beside the program");
    const QString file = ":/res/" + path + QLatin1String(ending);
    return QFile::exists(file) ? file : QString();
}
} // namespace

QString Resources::picture(const QString &path)
{
    return find(path, ".png");
}

QString Resources::sound(const QString &path)
{
    return find(path, ".wav");
}

QByteArray Resources::text(const QString &path)
{
    for (const char *ending : {".json", ".txt"})
        if (QFile file(find(path, ending)); !file.fileName().isEmpty() && file.open(QIODevice::ReadOnly))
            return file.readAll();
    return {};
}

QUrl Resources::layout(const QString &path)
{
    const QString file = "/qt/qml/Game/" + path + ".qml";
    return QFile::exists(":" + file) ? QUrl("qrc:" + file) : QUrl();
}
