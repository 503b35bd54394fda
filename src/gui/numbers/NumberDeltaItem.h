#pragma once
#include "engine/scene/SceneItem.h"

// A number and a bar that grow together, over one second at speed 1:
//     NumberDeltaItem { id: gain; prefix: "+" }
//     GameText { tagged: gain.text }
//     ProgressBar { value: gain.progress }
class NumberDeltaItem : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double speedModifier MEMBER speedModifier)
    Q_PROPERTY(double delay MEMBER delay) // seconds until it begins
    Q_PROPERTY(QString prefix MEMBER prefix)
    Q_PROPERTY(QString text READ Text NOTIFY changed)
    Q_PROPERTY(double progress READ Progress NOTIFY changed)
    Q_PROPERTY(bool counting MEMBER bShowChange NOTIFY changed)
public:
    using SceneItem::SceneItem;
    Q_INVOKABLE void Initialize(int numberStart, int numberEnd, double pbarStart = 0, double pbarEnd = 1);

signals:
    void changed();

protected:
    void onUpdate(double seconds) override;

private:
    QString Text() const { return shown; }
    double Progress() const { return bShowChange ? barChangeStart + barChange : barChangeEnd; }

    double speedModifier = 1;
    double delay = 0;
    QString prefix;
    QString shown;
    bool bShowChange = false;
    double barChange = 0;
    double barChangeStart = 0;
    double barChangeEnd = 0;
    int numberChangeStart = 0;
    int numberChangeEnd = 0;
};
