#pragma once
#include <QString>
#include <vector>

// The day's messages on the phone; the news screen shows them and marks them as read.
namespace PhoneNews
{
inline std::vector<QString> newsList;
inline bool newsRead = false;
} // namespace PhoneNews
