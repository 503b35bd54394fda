#pragma once
#include "engine/DateTime.h"
#include <QString>
#include <vector>

// The session on the game server. Nothing needs one to play.
namespace HttpSender
{
inline QString sessionId; // empty until an online login succeeds; in no log
inline DateTime timeLastConnection;

void Connect(); // fills in the game's server, or takes it away when the game is offline
void UpdateTimeOfLastConnection();

// What only screens ask; the rest is in data/GameServer.h.
void SendGetCafeRank(int rankType, int cafeType, int page);
void SendGetCookScoreRank(int page);
void SendSetNoAds();
void SendPlayerLog(const std::vector<int> &logData);
void OrderOpen(const QString &productId);
void OrderClose(const QString &orderId, const QString &transId);
} // namespace HttpSender
