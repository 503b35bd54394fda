#pragma once
class QQuickItem;

// What customers pay: its sum, and a few coins that fly to the day's count.
namespace FlyingCoins
{
void Pay(const QQuickItem &from, int price);
void ShowSum(const QQuickItem &over, int money);
} // namespace FlyingCoins
