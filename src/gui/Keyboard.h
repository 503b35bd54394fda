#pragma once

// A key is a tap on the button that has it: Escape on the topmost with `goesBack`, Enter on the one with `goesOn`.
// Tab goes from one thing that can be tapped to the next, and Enter taps that.
namespace Keyboard
{
void Update(); // each frame
} // namespace Keyboard
