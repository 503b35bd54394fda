#pragma once
#include "engine/scene/SceneItem.h"

// A panel of a screen that zooms in when it is shown and out when it is hidden.
class EffectForDialogInFrame : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
public:
    Q_INVOKABLE void Show() { setVisible(true); }
    Q_INVOKABLE void Hide(bool bAtOnce = false);

protected:
    void onEnable() override;
};
