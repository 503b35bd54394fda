#pragma once

class QQuickWindow;

// Draws no more pictures than are of use: any movement draws the whole stage, and without a graphics card the
// processor paints it.
namespace FramePace
{
void Keep(QQuickWindow &window); // from now on
void Set(int maxFrames, int maxFramesWithoutGpu); // a second
} // namespace FramePace
