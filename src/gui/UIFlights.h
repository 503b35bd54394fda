#pragma once
#include <QPointF>

class QQuickItem;

// What the player has earned flies to where it is counted. Points are in "UI Root".
namespace UIUtil
{
enum RewardVfx { CoinVfx = 1, DiamondVfx, SteminaVfx };

void ShowGetRewardVfx(int type, int count, QPointF fromPos); // to the home screen's resource bar, where it is open
void PendingPlayRewardVfx(int type, int count, QPointF pos); // when the gain is confirmed
void PlayPendingRewardVfx();
void FlyUIElement2Pos(QQuickItem *element, QPointF destPos); // the element itself; it is gone when it lands
} // namespace UIUtil
