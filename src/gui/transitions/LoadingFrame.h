#pragma once
#include "engine/scene/SceneItem.h"
#include "gui/frames/GUIFrame.h"

// Covers the screen while scenes load.
class LoadingFrame : public GUIFrame
{
public:
    explicit LoadingFrame(int frameId);
    void DeActive() override;
};

class LoadingFrameWrapper : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString tip MEMBER tip NOTIFY changed)
    Q_PROPERTY(bool covers MEMBER covers NOTIFY changed) // false: the mask of SwitchingState does

signals:
    void changed();

protected:
    void onStart() override;

private:
    QString tip;
    bool covers = true;
};
