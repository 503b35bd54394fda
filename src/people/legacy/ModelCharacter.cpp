#include "ModelCharacter.h"
#include "engine/Random.h"
#include "shell/Logger.h"

ModelCharacter::ModelCharacter(QQuickItem *parent)
    : SceneItem(parent)
{
    enum { open, closed, narrow };
    constexpr int blink = 4; // ticks
    expressionData = {{true, {{0, closed}, {blink, open}}}};
    for (const bool isOfEyes : {true, false})
        for (int mood = 0; mood <= AnimType_Mood_Sad; ++mood)
            expressionData.push_back({isOfEyes, {{0, mood == 0 ? closed : mood == 1 ? open : narrow + mood - 2}}});
}

void ModelCharacter::PlayAnimation(int type)
{
    if (type >= AnimType_Mood_Satisfied && type <= AnimType_Mood_Sad)
        mood_status = type + 1;
    else if (type == AnimType_Walk || type == AnimType_Stop)
        walk = type == AnimType_Walk;
    else if (type == AnimType_Sit)
        sit = !sit;
    emit animated();
}

void ModelCharacter::SetFace(int expression)
{
    if (expression < 0 || expression >= int(expressionData.size()))
        return Logger::LogError("cannot find expression " + QString::number(expression));
    const FaceExpression &wanted = expressionData[size_t(expression)];
    Playback &channel = wanted.isOfEyes ? eyeExpression : mouthExpression;
    channel = {.expression = wanted.expression, .isPlaying = true, .cell = channel.cell};
}

void ModelCharacter::RandomEyeBlink()
{
    if (Random::draw(0, 100) > 60)
        SetFace(eye_blink_satisfied);
}

void ModelCharacter::onUpdate(double seconds)
{
    play(eyeExpression, seconds);
    play(mouthExpression, seconds);
}

void ModelCharacter::play(Playback &channel, double seconds)
{
    constexpr double interval = 0.03;
    channel.time += seconds;
    if (!channel.isPlaying || channel.time < interval)
        return;
    ++channel.currentFrame;
    channel.time = 0;
    channel.isPlaying = channel.next < channel.expression.size();
    if (!channel.isPlaying || channel.expression[channel.next].time2ChangeTex != channel.currentFrame)
        return;
    channel.cell = channel.expression[channel.next++].texIndex2Change;
    emit faceChanged();
}

#include "moc_ModelCharacter.cpp"
