#include "FaceExpressionMgr.h"
#include "engine/Random.h"
#include "shell/Logger.h"

void FaceExpressionMgr::PlayExpression(int expressionID)
{
    const QVariantMap wanted = expressionData.value(expressionID).toMap();
    if (wanted.isEmpty())
        return Logger::LogError("cannot find expression " + QString::number(expressionID));
    playbackParam &channel = wanted["type"].toInt() == 0 ? eyeExpression : mouthExpression;
    channel = {.bPlaying = true, .sheet = channel.sheet, .cell = channel.cell};
    for (const QVariant &frame : wanted["expression"].toList()) {
        const QVariantList numbers = frame.toList();
        channel.currentExpression.push_back(
            {numbers.value(0).toInt(), numbers.value(1).toInt(), numbers.value(2).toInt()});
    }
}

void FaceExpressionMgr::RandomEyeBlink()
{
    if (Random::draw(0, 100) > 60)
        PlayExpression(eye_blink_satisfied);
}

void FaceExpressionMgr::onUpdate(double seconds)
{
    play(eyeExpression, tex_eyes, "eye", seconds);
    play(mouthExpression, tex_mouth, "mouth", seconds);
}

void FaceExpressionMgr::play(playbackParam &channel, const QStringList &sheets, const char *name, double seconds)
{
    constexpr double interval = 0.03;
    channel.bPlayTime += seconds;
    if (!channel.bPlaying || channel.bPlayTime < interval)
        return;
    ++channel.currentFrame;
    channel.bPlayTime = 0;
    channel.bPlaying = channel.currentExpressionFrameIdx < channel.currentExpression.size();
    if (!channel.bPlaying)
        return;
    const FaceExpressionFrame &frame = channel.currentExpression[channel.currentExpressionFrameIdx];
    if (frame.time2ChangeTex != channel.currentFrame)
        return;
    if (frame.texName >= sheets.size())
        return Logger::LogError(QStringLiteral("cannot find %1 texture %2").arg(name).arg(frame.texName));
    ++channel.currentExpressionFrameIdx;
    channel.sheet = frame.texName;
    channel.cell = frame.texIndex2Change;
    emit faceChanged();
}

#include "moc_FaceExpressionMgr.cpp"
