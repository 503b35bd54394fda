#include "SceneItem.h"
#include <algorithm>
#include <vector>

namespace
{
// An item that dies while the list is walked leaves a null behind; the next start of a frame clears them away.
std::vector<SceneItem *> &allItems()
{
    static std::vector<SceneItem *> items;
    return items;
}
} // namespace

SceneItem::SceneItem(QQuickItem *parent)
    : QQuickItem(parent)
{
    allItems().push_back(this);
}

SceneItem::~SceneItem()
{
    std::replace(allItems().begin(), allItems().end(), this, static_cast<SceneItem *>(nullptr));
}

template <class Step> void SceneItem::forEachShown(Step step)
{
    const size_t count = allItems().size();
    for (size_t i = 0; i < count; ++i)
        if (SceneItem *item = allItems()[i]; item && item->m_shown)
            step(*item);
}

void SceneItem::startNewOnes()
{
    std::erase(allItems(), nullptr);
    forEachShown([](SceneItem &item) {
        if (!std::exchange(item.m_started, true))
            item.onStart();
    });
}

void SceneItem::fixedStepAll()
{
    forEachShown([](SceneItem &item) {
        if (item.m_started)
            item.onFixedStep();
    });
}

void SceneItem::updateAll(double seconds)
{
    forEachShown([seconds](SceneItem &item) {
        if (item.m_started)
            item.onUpdate(seconds);
    });
}

void SceneItem::lateUpdateAll()
{
    forEachShown([](SceneItem &item) {
        if (item.m_started)
            item.onLateUpdate();
    });
}

void SceneItem::componentComplete()
{
    QQuickItem::componentComplete();
    m_complete = true;
    tellShown();
}

void SceneItem::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    // Joining a visible parent is not reported as a change of visibility.
    if (change == ItemVisibleHasChanged || change == ItemParentHasChanged)
        tellShown();
}

void SceneItem::tellShown()
{
    const bool shown = m_complete && isVisible() && parentItem();
    if (shown == m_shown)
        return;
    m_shown = shown;
    shown ? onEnable() : onDisable();
}

#include "moc_SceneItem.cpp"
