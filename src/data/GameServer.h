#pragma once
#include <QString>

struct CookScoreRecord;

// What the player's data asks of the game server. The answers arrive at DataSysUser's Done operations.
class GameServer
{
public:
    inline static GameServer *client = nullptr; // none: requests go nowhere

    virtual ~GameServer() = default;
    virtual void AddMoney(int count, int wayId) = 0;
    virtual void UseMoney(int count) = 0;
    virtual void AddDiamond(int count, int wayId) = 0;
    virtual void UseDiamond(int count) = 0;
    virtual void UseMoneyAndDiamond(int money, int diamond) = 0;
    virtual void Diamond2Money(int count, int debt) = 0;
    virtual void SendUpdateCharBin(int, const QString &) { }
    virtual void SendSelectChar(int) { }
    virtual void SendCookScoreNewRankData(int score, const CookScoreRecord &record, const QString &playerName) = 0;
};
