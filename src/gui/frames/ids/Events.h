#pragma once

// Numbers of the screens for tasks, gifts and contests.
namespace GUIFrameID
{
inline constexpr int AchievementFrame = 9;
inline constexpr int EventEntranceFrame = 20;
inline constexpr int TigerMachineFrame = 66;
inline constexpr int CookMatchFrame = 91;
inline constexpr int CafeMatchFrame = 92;
inline constexpr int SignInRewardFrame = 103;
inline constexpr int DailyTaskFrame = 105;
inline constexpr int QuizContestFrame = 421;
inline constexpr int JoinChefContestFrame = 422;
inline constexpr int ChefContestFrame = 423;
} // namespace GUIFrameID
