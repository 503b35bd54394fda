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
    void Active() override;

protected:
    void RegisterHandlers() override;
};

class TipsWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString line READ Line NOTIFY changed)
    Q_PROPERTY(QString page READ Page NOTIFY changed)
public:
    inline static int tipIdx = 0; // kept from one opening to the next

    Q_INVOKABLE void Init() { Turn(0); }
    Q_INVOKABLE void ShowPrevTip() { Turn(-1); }
    Q_INVOKABLE void ShowNextTip() { Turn(1); }

signals:
    void changed();

protected:
    virtual int &Index() const { return tipIdx; }
    virtual int Count() const;
    virtual QString Line() const;

private:
    void Turn(int by);
    QString Page() const; // "2 / 15"; empty when there are no others
};
