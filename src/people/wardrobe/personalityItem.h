#pragma once
#include "engine/scene/SceneItem.h"

// A bar for one of a person's traits; it fills each time it appears.
class personalityItem : public SceneItem
{
    Q_OBJECT
    QML_NAMED_ELEMENT(PersonalityItem)
    Q_PROPERTY(int type READ Type WRITE setType NOTIFY typeChanged) // 1 to 6
    Q_PROPERTY(double value READ Value WRITE setValue) // 0 to 1
    Q_PROPERTY(double slider READ Slider NOTIFY sliderChanged) // what the bar shows now
    Q_PROPERTY(QString tipCaption READ tipCaption NOTIFY typeChanged)
    Q_PROPERTY(QString tipText READ tipText NOTIFY typeChanged)
public:
    void Init(int type, double value);
    double Slider() const { return slider; }
    QString tipCaption() const;
    QString tipText() const;

signals:
    void typeChanged();
    void sliderChanged();

protected:
    void onEnable() override { startFilling(); }
    void onUpdate(double seconds) override;

private:
    int Type() const { return type; }
    double Value() const { return destPercent; }
    void setType(int wanted) { Init(wanted, destPercent); }
    void setValue(double wanted) { Init(type, wanted); }
    void startFilling();

    int type = 0;
    double destPercent = 0;
    double slider = 0;
};
