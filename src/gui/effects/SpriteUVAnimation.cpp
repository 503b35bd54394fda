#include "SpriteUVAnimation.h"
#include "engine/files/Resources.h"

void SpriteUVAnimation::setNamePrefix(const QString &prefix)
{
    if (std::exchange(mPrefix, prefix) == prefix)
        return;
    mSpriteNames = Resources::pictures(prefix);
    mIndex = 0;
    emit changed();
}

void SpriteUVAnimation::Reset()
{
    mIndex = 0;
    mActive = true;
    emit changed();
}

void SpriteUVAnimation::onUpdate(double seconds)
{
    if (!mActive || frames() < 2 || mFPS <= 0)
        return;
    mDelta += seconds;
    if (mDelta <= 1. / mFPS)
        return;
    mDelta -= 1. / mFPS;
    if (mIndex + 1 < frames())
        ++mIndex;
    else if (mLoop)
        mIndex = 0;
    else
        mActive = false;
    emit changed();
}

#include "moc_SpriteUVAnimation.cpp"
