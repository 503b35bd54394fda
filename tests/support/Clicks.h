#pragma once
#include "engine/scene/Items.h"
#include "support/TestStage.h"
#include <QTest>

// Clicks a button once all that it lies on has sprung up. False: that never happens.
inline bool click(TestStage &stage, const QString &name)
{
    const QQuickItem *button = nullptr;
    const auto isReady = [&] {
        button = findItem(stage.uiRoot, name);
        return button
            && qFuzzyCompare(button->mapRectToItem(stage.uiRoot, button->boundingRect()).width(), button->width());
    };
    constexpr int longest = 60'000;
    if (!QTest::qWaitFor(isReady, longest))
        return false;
    const QPointF middle = button->mapToScene({button->width() / 2, button->height() / 2});
    QTest::mouseClick(&stage.window, Qt::LeftButton, {}, middle.toPoint());
    return true;
}
