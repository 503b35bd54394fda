#pragma once
#include <QVector2D>

// What customers pay flies to the display, coin by coin.
namespace FlyingCoins
{
void Pay(QVector2D from, int price);
}
