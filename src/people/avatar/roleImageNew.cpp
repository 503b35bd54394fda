#include "roleImageNew.h"
#include "engine/Later.h"
#include "people/BodyParts.h"
#include <QEasingCurve>
#include <cmath>

namespace
{
constexpr double breath = 3; // seconds in, and as many out
constexpr double deepest = 0.02;
constexpr double popTime = 0.1; // up, and down again
constexpr double popHeight = 0.05;
} // namespace

void roleImageNew::SetBodyParts(const rolePartsNew::BodyPartParam &param, int gender)
{
    drawLook(param, gender == 0);
}

void roleImageNew::InitRandomImage(bool bMale)
{
    drawLook(rolePartsNew::GetRandomBodyParam(bMale, false), bMale);
}

void roleImageNew::SetEmotion(int emotion)
{
    m_newEmotion = emotion;
    m_sincePop = 0;
    Later::call(this, 2 * popTime, [this] { drawEmotion(m_newEmotion); });
}

void roleImageNew::onStart()
{
    m_originalScale = scale();
    if (!hasLook())
        InitRandomImage(false);
}

void roleImageNew::onUpdate(double seconds)
{
    m_time += seconds;
    m_sincePop += seconds;
    static const QEasingCurve ease(QEasingCurve::InOutCubic);
    const double air = 1 - std::abs(1 - std::fmod(m_time / breath, 2));
    const double pop = ease.valueForProgress(1 - std::min(1.0, std::abs(m_sincePop / popTime - 1)));
    setScale(m_originalScale * (1 + deepest * air) * (1 + popHeight * pop));
}
