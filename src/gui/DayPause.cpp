#include "DayPause.h"

void DayPause::set(bool) { }
void DayPause::tryPause() { }
void DayPause::tryResume() { }
