#pragma once
#include "engine/scene/SceneItem.h"
#include <QPointF>
#include <vector>

// What moves a modelled figure: its mood, walk and seat for the animation, and a face that plays eyes and mouth as
// cells of picture sheets. No model stands in the game; the gallery has a doll.
class ModelCharacter : public SceneItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int mood MEMBER mood_status NOTIFY animated) // 1 satisfied to 5 sad
    Q_PROPERTY(bool walk MEMBER walk NOTIFY animated)
    Q_PROPERTY(bool sit MEMBER sit NOTIFY animated)
    Q_PROPERTY(QPointF eyes READ eyes NOTIFY faceChanged) // where their cell begins, in parts of the sheet
    Q_PROPERTY(QPointF mouth READ mouth NOTIFY faceChanged)
public:
    enum AnimType {
        AnimType_Mood_Satisfied,
        AnimType_Mood_Normal,
        AnimType_Mood_Bored,
        AnimType_Mood_Angry,
        AnimType_Mood_Sad,
        AnimType_Walk,
        AnimType_Stop,
        AnimType_Sit,
    };
    Q_ENUM(AnimType)
    enum FaceExpressionType {
        eye_blink_satisfied,
        eye_satisfied,
        eye_normal,
        eye_bored,
        eye_angry,
        eye_sad,
        mouth_satisfied,
        mouth_normal,
        mouth_bored,
        mouth_angry,
        mouth_sad,
    };
    Q_ENUM(FaceExpressionType)

    struct FaceExpressionFrame {
        int time2ChangeTex = 0; // the tick at which it shows
        int texIndex2Change = 0; // the cell
    };
    struct FaceExpression {
        bool isOfEyes = true;
        std::vector<FaceExpressionFrame> expression;
    };

    explicit ModelCharacter(QQuickItem *parent = nullptr);
    Q_INVOKABLE void PlayAnimation(int type);
    Q_INVOKABLE void SetFace(int expression); // eyes or mouth; the other goes on
    Q_INVOKABLE void RandomEyeBlink();

    std::vector<FaceExpression> expressionData; // by FaceExpressionType

signals:
    void animated();
    void faceChanged();

protected:
    void onUpdate(double seconds) override;

private:
    struct Playback {
        int currentFrame = -1;
        double time = 0; // since the last tick
        std::vector<FaceExpressionFrame> expression;
        size_t next = 0;
        bool isPlaying = false;
        int cell = 0;
    };
    void play(Playback &channel, double seconds);
    QPointF eyes() const { return {0.5 * (eyeExpression.cell % 2), 0.25 * (eyeExpression.cell / 2)}; }
    QPointF mouth() const { return {0.25 * (mouthExpression.cell % 4), 0.25 * (mouthExpression.cell / 4)}; }

    int mood_status = 1;
    bool walk = false;
    bool sit = false;
    Playback eyeExpression;
    Playback mouthExpression;
};
