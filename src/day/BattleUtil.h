#pragma once

class TweenableCamera;

namespace BattleUtil
{
TweenableCamera *DayCamera(); // null: no day is shown
void CameraShake(double seconds, float strength); // up to so many world units, less and less
} // namespace BattleUtil
