#include "Resources.h"
#include <QCoreApplication>
#include <QDirIterator>
#include <QFile>
#include <QHash>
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
    // Names of QML files are unique, so the folders of a resource path need not be those of the source.
    static const QHash<QString, QUrl> all = [] {
        QHash<QString, QUrl> found;
        QDirIterator files(":/qt/qml/Game", {"*.qml"}, QDir::Files, QDirIterator::Subdirectories);
        while (files.hasNext()) {
            const QFileInfo file(files.next());
            found.insert(file.completeBaseName(), QUrl("qrc" + file.filePath()));
        }
        return found;
    }();
    return all.value(path.section('/', -1));
}
