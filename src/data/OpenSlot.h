#pragma once

// The save slot that is being played. Every operation that must outlive a sudden end calls one of these.
namespace OpenSlot
{
void SaveUser();
void SaveWorld();
void SaveAll(); // the world first
bool IsAtHome(); // the home screen's game state is active
} // namespace OpenSlot
