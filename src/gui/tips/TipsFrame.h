#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"

// Pages through the game's tips.
class TipsFrame : public GUIFrame
{
public:
    explicit TipsFrame(int frameId)
        : GUIFrame(frameId)
    {
    }

protected:
    void RegisterHandlers() override;
};

class TipsWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tip READ tip NOTIFY changed)
    Q_PROPERTY(QString page READ page NOTIFY changed)
public:
    inline static int tipIdx = 0; // kept from one opening to the next

    Q_INVOKABLE void ShowPrevTip() { turn(-1); }
    Q_INVOKABLE void ShowNextTip() { turn(1); }

signals:
    void changed();

private:
    void turn(int by);
    QString tip() const;
    QString page() const;
};
