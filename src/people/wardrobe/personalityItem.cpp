#include "personalityItem.h"
#include "data/Texts.h"
#include "design/GameConfig.h"
#include <algorithm>

namespace
{
QString aboutTrait(int type, const char *ending)
{
    constexpr int traits = 6;
    return type > 0 && type <= traits ? Texts::Get("trait_" + QString::number(type) + ending) : QString();
}
} // namespace

void personalityItem::Init(int wanted, double value)
{
    type = wanted;
    destPercent = value;
    startFilling();
    emit typeChanged();
}

void personalityItem::startFilling()
{
    slider = 0;
    emit sliderChanged();
}

void personalityItem::onUpdate(double seconds)
{
    if (slider >= destPercent)
        return;
    slider = std::min(slider + seconds, destPercent);
    emit sliderChanged();
}

QString personalityItem::tipCaption() const
{
    return aboutTrait(type, "");
}

QString personalityItem::tipText() const
{
    const QString lines = aboutTrait(type, "_lines");
    return lines.isEmpty() ? lines : GameConfig::highLightColorCode + lines + "[-]";
}

#include "moc_personalityItem.cpp"
