#include "personalityItem.h"
#include "design/GameConfig.h"
#include <algorithm>

namespace
{
struct Trait {
    const char *caption;
    const char *lines; // its levels, then what it is good for
};

const Trait &trait(int type)
{
    static const Trait traits[] = {
        {"", ""},
        {"性格", "保守\n矜持\n沉稳\n主动\n冲动\n\n性格越主动，推销能力越强"},
        {"魅力", "尖酸刻薄\n呆若木鸡\n平平无奇\n善解人意\n如沐春风\n\n魅力越高，越容易获得好感"},
        {"立场", "自私\n偏私\n中庸\n公允\n无我\n\n立场越公正，管理能力越强"},
        {"体力", "五劳七伤\n软弱无力\n普普通通\n身强体健\n精力过人\n\n体力越强，营业时间越长"},
        {"关系", "敌人\n厌恶\n陌生人\n熟人\n朋友\n情侣\n夫妻"},
        {"食物偏好", "如果收到钟爱的风味或类型的食物，会额外获得更多好感\n"},
    };
    return traits[type > 0 && type < int(std::size(traits)) ? type : 0];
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
    return trait(type).caption;
}

QString personalityItem::tipText() const
{
    const QString lines = trait(type).lines;
    return lines.isEmpty() ? lines : GameConfig::highLightColorCode + lines + "[-]";
}
