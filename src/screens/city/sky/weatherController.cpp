#include "weatherController.h"
#include <QColor>

void weatherController::SetWeather(int weather)
{
    enum { raining = 1, snowing, blossoming };
    QQuickItem *const effect = weather == raining ? rain.data()
        : weather == snowing                      ? snow.data()
        : weather == blossoming                   ? flower.data()
                                                  : nullptr;
    if (effect)
        effect->setVisible(true);
    const bool isDark = weather == raining || weather == snowing;
    if (bgRender)
        bgRender->setProperty("color", isDark ? QColor::fromRgbF(0.7f, 0.7f, 0.7f) : QColor(Qt::white));
}

#include "moc_weatherController.cpp"
