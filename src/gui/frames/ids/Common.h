#pragma once

// Numbers of the screens for login and home, and of general ones, such as dialogues and hints.
namespace GUIFrameID
{
inline constexpr int MsgBoxFrame = 1;
inline constexpr int LoadingFrame = 2;
inline constexpr int SwitchingFrame = 3;
inline constexpr int NBGuideFrame = 4;
inline constexpr int MainUIFrame = 5;
inline constexpr int WorldEventFrame = 45;
inline constexpr int PhoneFrame = 54;
inline constexpr int UnlockNotification = 64;
inline constexpr int GetItemNotification = 65;
inline constexpr int loginFrame = 100;
inline constexpr int NPCDialogFrame = 101;
inline constexpr int TestListFrame = 200;
inline constexpr int TipsFrame = 420;
inline constexpr int TutorialFrame = 450;
inline constexpr int IdFangChenMiFrame = 499;
inline constexpr int AccwizFrame = 500;
inline constexpr int CirleScreenClipAnim = 600;
inline constexpr int DebugTool = 1000;
} // namespace GUIFrameID
