#pragma once
#include "gui/frames/GUIFrame.h"

// Dims the scene that is being left, while the mask of the scene change closes over it.
class SwitchingUIFrame : public GUIFrame
{
public:
    explicit SwitchingUIFrame(int frameId);
    void FadeIn() { CallWapperFunction("FadeIn"); }
    void FadeOut() { CallWapperFunction("FadeOut"); }
};

class SwitchingUIFrameWrapper : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
public:
    Q_INVOKABLE void FadeIn();
    Q_INVOKABLE void FadeOut();
    Q_INVOKABLE void LayOutCubes(); // a chequered board that flies together
};
