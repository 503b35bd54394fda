#pragma once

// Dialogs and the busy overlay hold a running business day. Outside of one, nothing happens.
namespace DayPause
{
bool isDay(); // somebody is cooking, or has just done so
void set(bool paused);
void tryPause(); // remembers whether the day was paused already…
void tryResume(); // …and then leaves it so
} // namespace DayPause
