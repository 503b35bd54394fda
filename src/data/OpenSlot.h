#pragma once
#include <functional>

class DataSysUser;

// The save slot that is being played. Every operation that must outlive a sudden end calls one of these.
namespace OpenSlot
{
void SaveUser();
void SaveWorld();
void SaveAll(); // the world first
// While one lives, saves wait: each file that was asked for is written once, when the last one ends.
struct Batch {
    Batch();
    ~Batch();
    Batch(const Batch &) = delete;
    Batch &operator=(const Batch &) = delete;
};
// For dialogs: the operation, unless the slot was left before the answer.
std::function<void()> Later(void (DataSysUser::*operation)());
bool IsAtHome(); // the home screen's game state is active
} // namespace OpenSlot
