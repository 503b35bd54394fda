#pragma once
#include "data/records/PBViewUser.h"
#include "data/world/SandboxWorld.h"
#include "engine/files/Files.h"
#include "engine/files/RecordArchive.h"
#include <QString>
#include <memory>

// Compiled once, in SlotFiles.cpp: a player has many fields.
extern template QByteArray RecordArchive::write(const PBViewUser &);
extern template QByteArray RecordArchive::write(const Sandbox::World &);
extern template bool RecordArchive::read(const QByteArray &, PBViewUser &);
extern template bool RecordArchive::read(const QByteArray &, Sandbox::World &);

// The files of save slots. Player and world are one file: whatever happens, a slot opens with both as they were at the
// same moment. Its backup is the save before it.
namespace SlotFiles
{
inline constexpr int slotCount = 3;

QString folder(int slot); // ends with "/"
QString user(int slot);
QString world(int slot); // only older versions of the game wrote one
QString days(int slot, int shopId); // folder of a shop's planned business days

struct Moment {
    std::shared_ptr<PBViewUser> user;
    std::unique_ptr<Sandbox::World> world;
    explicit operator bool() const { return user && world; }
};

bool exists(int slot); // also when only its backup is left
bool isWhole(int slot); // it opens without its backup
bool write(int slot, const PBViewUser &user, const Sandbox::World &world);
bool holds(int slot, const PBViewUser &user, const Sandbox::World &world); // they were written last, as they are
Moment read(int slot); // from the backup where the file fails
Moment open(int slot); // the same, and repairs the file; the player is told of it
bool repair(int slot); // puts the backup into the place of a missing or damaged file

// Without a shop, in one that the game doesn't know or with too little energy for weeks nobody can go on.
bool isPlayable(const PBViewUser &user);

// Any other record that lies there.
template <class Record> std::unique_ptr<Record> read(const QString &path)
{
    auto record = std::make_unique<Record>();
    return RecordArchive::read(Files::read(path), *record) ? std::move(record) : nullptr;
}

// One dialog for all failures in a row: why, and since when nothing was kept.
void tellNotWritten(const QString &path);
void tellWritten();
void forgetFailure(); // a failure that goes on: who plays next, or leaves, hasn't heard of it
void tellCorrupt();
} // namespace SlotFiles
