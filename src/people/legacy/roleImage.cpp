#include "roleImage.h"
#include "design/configs/BodyParts.h"
#include "engine/Random.h"

// The order of draws is part of the result.
rolePartSetting::BodyPartParam rolePartSetting::GetRandomBodyParam(bool bMale)
{
    const auto variants = [bMale](int part) { return int(rolePartsNew::PartsDB(bMale)[size_t(part)].data.size()); };
    const auto draw = [&variants](int part) { return Random::draw(1, variants(part) + 1); };
    const auto shift = [] { return float(Random::draw(0, 100) - 50) * 0.01f * 0.05f; };
    BodyPartParam look;
    look.body = draw(rolePartsNew::body);
    look.eye = draw(rolePartsNew::eye);
    look.eyeBow = draw(rolePartsNew::eyebow);
    look.face = draw(rolePartsNew::head);
    look.hair = draw(rolePartsNew::hair);
    look.mouth = draw(rolePartsNew::mouth);
    look.nose = draw(rolePartsNew::nose);
    if (Random::draw(1, 10) >= 8)
        look.glass = Random::draw(2, variants(rolePartsNew::glass) + 1); // always a real pair
    look.eyebowOffsetY = shift();
    look.eyeOffsetY = shift();
    look.mouthOffsetY = shift();
    return look;
}

void roleImage::SetBodyParts(const rolePartSetting::BodyPartParam &param, int gender)
{
    constexpr qint16 none = 1;
    drawLook({.body = qint16(param.body),
              .face = qint16(param.face),
              .eye = qint16(param.eye),
              .eyeBow = qint16(param.eyeBow),
              .mouth = qint16(param.mouth),
              .nose = qint16(param.nose),
              .hair = qint16(param.hair),
              .glass = qint16(param.glass),
              .hat = none,
              .earing = none,
              .eyeOffsetY = param.eyeOffsetY,
              .mouthOffsetY = param.mouthOffsetY,
              .eyebowOffsetY = param.eyebowOffsetY},
             gender == 0);
}

void roleImage::InitRandomImage(bool bMale)
{
    SetBodyParts(rolePartSetting::GetRandomBodyParam(bMale), bMale ? 0 : 1);
}

void roleImage::onStart()
{
    if (!hasLook())
        InitRandomImage(true);
}

#include "moc_roleImage.cpp"
