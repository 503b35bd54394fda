#pragma once
#include <QAbstractAnimation>

// Moves all animations one frame at a time, in place of the device's clock. Install it before the first window.
class Clockwork : public QAnimationDriver
{
public:
    static constexpr double frameSeconds = 1.0 / 60;

    void step(double seconds = frameSeconds)
    {
        m_elapsed += seconds * 1000;
        advanceAnimation();
    }
    qint64 elapsed() const override { return qint64(m_elapsed); }

private:
    double m_elapsed = 0;
};
