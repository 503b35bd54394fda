#include "Files.h"
#include <QDir>
#include <QFile>
#include <QSaveFile>
#include <QStandardPaths>

namespace
{
QString &homeFolder()
{
    static QString folder = QStandardPaths::writableLocation(QStandardPaths::AppDataLocation);
    return folder;
}

bool write(const QString &path, const QByteArray &bytes)
{
    QSaveFile file(path);
    if (file.open(QIODevice::WriteOnly) && file.write(bytes) == bytes.size() && file.commit())
        return true;
    qCritical("%s could not be written: %s", qPrintable(path), qPrintable(file.errorString()));
    return false;
}
} // namespace

QString Files::home()
{
    return homeFolder();
}

void Files::setHome(const QString &folder)
{
    homeFolder() = QDir::cleanPath(QDir(folder).absolutePath());
}

QString Files::root()
{
    return home() + "/res/";
}

QString Files::logFolder()
{
    return home() + "/data/log/";
}

bool Files::replace(const QString &path, const QByteArray &bytes, const Check &isReadable)
{
    if (!makeFolder(QFileInfo(path).path()))
        return false;
    const QByteArray former = isReadable ? read(path) : QByteArray();
    if (!former.isNull() && isReadable(former) && !write(backupOf(path), former))
        return false;
    return write(path, bytes);
}

QString Files::backupOf(const QString &path)
{
    const QFileInfo file(path);
    return file.path() + "/" + file.completeBaseName() + ".bak";
}

QByteArray Files::readOrBackup(const QString &path, const Check &isReadable)
{
    for (const QString &candidate : {path, backupOf(path)})
        if (const QByteArray bytes = read(candidate); !bytes.isNull() && (!isReadable || isReadable(bytes)))
            return bytes;
    return {};
}

QByteArray Files::read(const QString &path)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly))
        return {};
    const QByteArray bytes = file.readAll();
    return bytes.isNull() ? QByteArray("") : bytes;
}

bool Files::copy(const QString &from, const QString &to)
{
    const QByteArray bytes = read(from);
    return !bytes.isNull() && makeFolder(QFileInfo(to).path()) && write(to, bytes);
}

bool Files::move(const QString &from, const QString &to)
{
    if (QFileInfo(from).isDir()) {
        remove(to);
        return makeFolder(QFileInfo(QDir::cleanPath(to)).path()) && QDir().rename(from, to);
    }
    return copy(from, to) && remove(from);
}

bool Files::remove(const QString &path)
{
    const QFileInfo file(path);
    if (file.isDir() && !file.isSymLink())
        return QDir(path).removeRecursively();
    return !file.exists() || QFile::remove(path);
}

bool Files::makeFolder(const QString &path)
{
    return QDir().mkpath(QDir::cleanPath(path));
}

QStringList Files::list(const QString &folder, const QStringList &patterns)
{
    return QDir(folder).entryList(patterns, QDir::Files, QDir::Name);
}
