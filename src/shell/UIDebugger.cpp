#include "UIDebugger.h"
#include "engine/scene/Items.h"
#include "engine/scene/SceneHost.h"

void UIDebugger::UpdateUIDebugString(const QString &str, int index)
{
    if (index < 1 || index > 3)
        return;
    if (QQuickItem *label = itemAt(SceneHost::uiRoot(), QString("Label%1").arg(index)))
        label->setProperty("text", str);
}
