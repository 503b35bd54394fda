#include "roleImage.h"
#include "engine/scene/SpriteProvider.h"
#include "shell/Logger.h"

static const rolePartSetting &parts()
{
    static const rolePartSetting all;
    return all;
}

EarlierLook::EarlierLook(QQuickItem *parent)
    : LookPicture(parent)
{
    m_canvas = {500, 2, 285};
}

void EarlierLook::onStart()
{
    if (!hasLook())
        InitRandomImage(true);
}

void EarlierLook::InitRandomImage(bool bMale)
{
    SetBodyParts(parts().GetRandomBodyParam(bMale), bMale ? 0 : 1);
}

void EarlierLook::SetBodyParts(const rolePartSetting::BodyPartParam &param, int gender)
{
    constexpr double pixelsPerShift = 100;
    const bool male = gender == 0;
    initBodyPart(Clothes, rolePartSetting::EBody_body, param.body, male);
    initBodyPart(Face, rolePartSetting::EBody_face, param.face, male);
    initBodyPart(Hair, rolePartSetting::EBody_hair, param.hair, male);
    initBodyPart(Eyes, rolePartSetting::EBody_eye, param.eye, male, param.eyeOffsetY * pixelsPerShift);
    initBodyPart(Eyebrows, rolePartSetting::EBody_eyebow, param.eyeBow, male, param.eyebowOffsetY * pixelsPerShift);
    initBodyPart(Mouth, rolePartSetting::EBody_mouth, param.mouth, male, param.mouthOffsetY * pixelsPerShift);
    initBodyPart(Nose, rolePartSetting::EBody_nose, param.nose, male);
    initBodyPart(Glasses, rolePartSetting::EBpdy_glass, param.glass, male);
    endLook();
}

void EarlierLook::initBodyPart(Layer layer, int part, int index, bool male, double shift)
{
    const rolePartSetting::rolePartInfo *variant = parts().GetResInfo(part, index, male);
    if (!variant) {
        const QString &name = parts().PartsDB(male)[size_t(part)].name;
        return Logger::LogError(QStringLiteral("cannot find resInfo for %1 with index %2").arg(name).arg(index));
    }
    QPointF corner(variant->offsetX, variant->offsetY - shift);
    if (layer == Eyes || layer == Eyebrows || layer == Mouth || layer == Nose) {
        const QSize face = SpriteProvider::size(m_layers[Face].picture);
        corner += m_layers[Face].centre - QPointF(face.width(), face.height()) / 2;
    }
    place(layer, variant->resName, corner);
    if (layer == Hair)
        place(RearHair, variant->resName2, QPointF(variant->offsetX2, variant->offsetY2));
    if (layer == Clothes)
        m_bodyWidth = SpriteProvider::size(variant->resName).width() + 2 * variant->offsetX;
}

void roleImageTessel::SetBodyParts(const rolePartSetting::BodyPartParam &param, int gender, const QString &name)
{
    fullName = name;
    emit nameChanged();
    EarlierLook::SetBodyParts(param, gender);
}

#include "moc_roleImage.cpp"
