#pragma once
#include <QString>

// The developer's three lines over the game, shown with --labels.
namespace UIDebugger
{
void UpdateUIDebugString(const QString &str, int index); // 1 to 3; others do nothing
} // namespace UIDebugger
