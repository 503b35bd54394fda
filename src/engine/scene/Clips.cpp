#include "Clips.h"

Clips *Clips::find(QQuickItem *item)
{
    if (auto *player = qobject_cast<Clips *>(item))
        return player;
    if (!item)
        return nullptr;
    for (QQuickItem *child : item->childItems())
        if (Clips *player = find(child))
            return player;
    return nullptr;
}

void Clips::play(const QString &name)
{
    const Clip *chosen = clip(name);
    if (!chosen)
        return;
    stop();
    for (Tween *tween : chosen->tweens)
        tween->restart();
}

bool Clips::isPlaying(const QString &name) const
{
    const Clip *asked = clip(name);
    return asked
        && std::any_of(asked->tweens.begin(), asked->tweens.end(), [](Tween *tween) { return tween->isPlaying(); });
}

Clip *Clips::clip(const QString &name) const
{
    const auto found = std::find_if(m_clips.begin(), m_clips.end(), [&](Clip *known) { return known->name == name; });
    return found == m_clips.end() ? nullptr : *found;
}

void Clips::stop()
{
    for (Clip *playing : m_clips)
        for (Tween *tween : playing->tweens)
            tween->stop();
}

#include "moc_Clips.cpp"
