#pragma once
#include <QPointF>
#include <QSizeF>
#include <vector>

class QQuickItem;
class QQuickWindow;

// The pointer and keys of a window as the frame sees them: what was held, went down or came up since the last frame.
// Positions count design pixels from the bottom left.
namespace Pointer
{
enum Button { Left, Right, Middle };

struct Touch {
    enum Phase { Began, Moved, Stationary, Ended, Canceled };
    int id = 0;
    Phase phase = Began;
    QPointF pos;
    QPointF deltaPos;
    double deltaTime = 0;
    int taps = 1;
};

void watch(QQuickWindow *window, QQuickItem *stage); // stage: the item whose coordinates are design pixels
void beginFrame(); // takes in what has come since the last one

QPointF position();
QPointF scenePosition(); // as the window's items count it
bool isHeld(Button button);
bool wentDown(Button button);
bool cameUp(Button button);
double wheel();
const std::vector<Touch> &touches();

bool isKeyHeld(int key); // Qt::Key
bool keyWentDown(int key);
bool keyCameUp(int key);
bool anyKeyHeld();
bool anyKeyWentDown();
} // namespace Pointer
