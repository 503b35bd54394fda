#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/tips/TipsFrame.h"

// Leafs through the day's news, as through the tips.
class NewsFrame : public TipsFrame
{
public:
    using TipsFrame::TipsFrame;
};

class NewsWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString line READ line NOTIFY changed)
    Q_PROPERTY(QString page READ page NOTIFY changed)
public:
    inline static int newsIdx = 0; // kept from one opening to the next

    Q_INVOKABLE void Init();
    Q_INVOKABLE void ShowPrevTip() { turn(-1); }
    Q_INVOKABLE void ShowNextTip() { turn(1); }

signals:
    void changed();

private:
    void turn(int by);
    QString line() const;
    QString page() const;
};
