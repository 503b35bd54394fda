#pragma once

// Numbers of the screens for the player and the staff.
namespace GUIFrameID
{
inline constexpr int AllEmployeesFrame = 27;
inline constexpr int PlayerCharacterFrame = 28;
inline constexpr int CreatePlayerAvatarFrame = 47;
inline constexpr int CheckEmployeeFrame = 51;
inline constexpr int LaborMarketFrame = 67;
inline constexpr int PeopleDBFrame = 95;
inline constexpr int SearchResultFrame = 415;
} // namespace GUIFrameID
