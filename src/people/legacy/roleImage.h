#pragma once
#include "people/avatar/LookPicture.h"

// An earlier way to describe a look: eight parts, without hat and earrings. No screen shows one; the gallery does.
namespace rolePartSetting
{
struct BodyPartParam {
    int body = 1;
    int eye = 1;
    int eyeBow = 1;
    int face = 1;
    int hair = 1;
    int mouth = 1;
    int nose = 1;
    int glass = 1; // none
    float eyeOffsetY = 0;
    float mouthOffsetY = 0;
    float eyebowOffsetY = 0;
};
BodyPartParam GetRandomBodyParam(bool bMale);
} // namespace rolePartSetting

class roleImage : public LookPicture
{
    Q_OBJECT
    QML_NAMED_ELEMENT(LegacyRole)
public:
    using LookPicture::LookPicture;
    void SetBodyParts(const rolePartSetting::BodyPartParam &param, int gender);
    Q_INVOKABLE void InitRandomImage(bool bMale);
    Q_INVOKABLE void FlipHorizental(bool bFlip) { setMirrored(bFlip); }
    Q_INVOKABLE void SetEmotion(int emotion) { drawEmotion(emotion); }

protected:
    void onStart() override;
};
