#pragma once
#include "RunningNumber.h"
#include "engine/scene/SceneItem.h"
#include <functional>

// Counts a text up from zero. Put it into a label:
//     GameText { tagged: points.text; EffectForNumberChange { id: points; objectName: "points" } }
class EffectForNumberChange : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ Text NOTIFY changed)
public:
    using SceneItem::SceneItem;
    using ProcessComplete = std::function<void()>;

    // `src` only affects the speed. If it equals `dest`, nothing runs and onComplete isn't called.
    void Init(int src, int dest, ProcessComplete onComplete = {});
    Q_INVOKABLE void CountTo(int dest) { Init(0, dest); }

signals:
    void changed();
    void arrived();

protected:
    void onUpdate(double seconds) override;

private:
    QString Text() const;

    RunningNumber number;
    ProcessComplete onComplete;
};
