#pragma once
#include "engine/DateTime.h"

// The three times that rules use. They follow the real clocks, or, once a test has called
// TimeSource::step, only the steps: device clock included.
namespace TimeSource
{
double delta(); // scaled seconds of the current frame
double real(); // real seconds since the start
DateTime local(); // the device's clock
DateTime utc();
int ahead(); // seconds of the device's clock before universal time: summer time and flights change them

void beginFrame(double seconds); // a frame of the real clocks
void step(double seconds); // a frame of the stepped clocks; they stay stepped from then on
void startAt(DateTime moment); // the stepped clocks
void putForward(int seconds); // they come into another zone
} // namespace TimeSource
