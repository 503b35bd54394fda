#pragma once
#include "engine/scene/SceneItem.h"

// To try delayed calls and a form upload by hand.
class FPSCounter : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT

public:
    Q_INVOKABLE void Step1() { step(1); } // 2 and 3 follow, a second apart
    Q_INVOKABLE bool DoUpload();

private:
    void step(int number);

    int idx = 0;
};
