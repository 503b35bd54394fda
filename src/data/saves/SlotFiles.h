#pragma once
#include "engine/files/Files.h"
#include "engine/files/RecordArchive.h"
#include <QString>
#include <memory>

// The files of save slots.
namespace SlotFiles
{
inline constexpr int slotCount = 3;

QString folder(int slot); // ends with "/"
QString user(int slot);
QString world(int slot);
QString days(int slot, int shopId); // folder of a shop's planned business days

// False after the player was told why. The file is the old or the new one, whatever happens meanwhile.
bool write(const QString &path, const QByteArray &bytes);

template <class Record> std::unique_ptr<Record> read(const QString &path)
{
    auto record = std::make_unique<Record>();
    return RecordArchive::read(Files::read(path), *record) ? std::move(record) : nullptr;
}

// Puts the backup into the place of a file that can't be read. Null, and nothing changed, when it can't be read either.
template <class Record> std::unique_ptr<Record> recover(const QString &path)
{
    auto record = read<Record>(Files::backupOf(path));
    if (record)
        Files::copy(Files::backupOf(path), path);
    return record;
}

void tellNotWritten(const QString &path);
void tellRecovered();
void tellCorrupt();

template <class Record> std::unique_ptr<Record> readOrRecover(const QString &path)
{
    if (auto record = read<Record>(path))
        return record;
    auto record = recover<Record>(path);
    record ? tellRecovered() : tellCorrupt();
    return record;
}
} // namespace SlotFiles
