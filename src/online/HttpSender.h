#pragma once
#include "engine/DateTime.h"
#include <QString>

// The session on the game server. Nothing needs one to play.
namespace HttpSender
{
inline QString sessionId; // empty until an online login succeeds
inline DateTime timeLastConnection;
} // namespace HttpSender
