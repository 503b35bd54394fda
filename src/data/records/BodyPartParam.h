#pragma once
#include "engine/Fields.h"
#include <QtGlobal>

namespace rolePartsNew
{
// A person's look: parts by their number in the part database, and the shifts of the face.
struct BodyPartParam {
    qint16 body = 0;
    qint16 face = 0;
    qint16 eye = 0;
    qint16 eyeBow = 0;
    qint16 mouth = 0;
    qint16 nose = 0;
    qint16 hair = 0;
    qint16 glass = 0;
    qint16 hat = 0;
    qint16 earing = 0;
    float eyeOffsetY = 0;
    float mouthOffsetY = 0;
    float eyebowOffsetY = 0;
    FIELDS(body, face, eye, eyeBow, mouth, nose, hair, glass, hat, earing, eyeOffsetY, mouthOffsetY, eyebowOffsetY)
};
} // namespace rolePartsNew
