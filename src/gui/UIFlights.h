#pragma once
#include <QPointF>
#include <optional>

class QQuickItem;

// What the player has earned flies to where it is counted. Points are in "UI Root".
namespace UIUtil
{
enum RewardVfx { CoinVfx = 1, DiamondVfx, SteminaVfx };

// To the home screen's resource bar, where it is open; from the middle of the screen, unless a place is given.
void ShowGetRewardVfx(int type, int count, std::optional<QPointF> fromPos = {});
void PendingPlayRewardVfx(int type, int count, QPointF pos); // when the gain is confirmed
void PlayPendingRewardVfx();
void FlyUIElement2Pos(QQuickItem *element, QPointF destPos); // the element itself; it is gone when it lands
} // namespace UIUtil
