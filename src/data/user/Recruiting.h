#pragma once
#include <functional>

// Looking for new colleagues: a notice is put up, and soon applicants wait for half an hour.
namespace Recruiting
{
// Pays for a notice and puts it up. `then` hears whether an overtime card lay behind the board; it is in the bag.
void PutUpNotice(std::function<void(bool foundCard)> then);
void SkipWaiting(); // until the next notice; applicants who are still there stay
} // namespace Recruiting
