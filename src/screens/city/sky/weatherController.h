#pragma once
#include <QPointer>
#include <QQuickItem>

// The day's weather over a scene. It lies in the scene's "Main Camera" and shows what the scene has for it.
class weatherController : public QQuickItem
{
    Q_OBJECT
    QML_NAMED_ELEMENT(WeatherController)
    Q_PROPERTY(QQuickItem *rain MEMBER rain)
    Q_PROPERTY(QQuickItem *snow MEMBER snow)
    Q_PROPERTY(QQuickItem *flower MEMBER flower)
    Q_PROPERTY(QQuickItem *bgRender MEMBER bgRender) // has a `color`: the light on the scene
public:
    using QQuickItem::QQuickItem;

    void SetWeather(int weather); // of the world; what fell before goes on falling

private:
    QPointer<QQuickItem> rain;
    QPointer<QQuickItem> snow;
    QPointer<QQuickItem> flower;
    QPointer<QQuickItem> bgRender;
};
