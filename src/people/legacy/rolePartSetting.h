#pragma once
#include <QString>
#include <array>
#include <vector>

// The earlier generation of looks: eight parts, without hat and earrings, with more variants of each. Only the gallery
// shows them; their pictures and places lie in looks.rcc, which is read when a rolePartSetting is made.
class rolePartSetting
{
public:
    enum EBodyPart {
        EBody_body,
        EBody_eye,
        EBody_eyebow,
        EBody_face,
        EBody_hair,
        EBody_mouth,
        EBody_nose,
        EBpdy_glass,
        partCount,
    };

    struct BodyPartParam {
        int body = 1;
        int face = 1;
        int eye = 1;
        int eyeBow = 1;
        int mouth = 1;
        int nose = 1;
        int hair = 1;
        int glass = 1; // none
        float eyeOffsetY = 0; // upwards, in hundreds of pixels
        float mouthOffsetY = 0;
        float eyebowOffsetY = 0;
    };

    // Offsets give the picture's upper left corner: eyes, eyebrows, mouth and nose in the face, others on the canvas.
    struct rolePartInfo {
        QString resName; // empty: draws nothing
        int offsetX = 0;
        int offsetY = 0;
        QString resName2; // hair behind the head
        int offsetX2 = 0;
        int offsetY2 = 0;
    };
    struct rolePartRes {
        QString name;
        std::vector<rolePartInfo> data;
    };

    rolePartSetting();
    const std::array<rolePartRes, partCount> &PartsDB(bool bMale) const { return bMale ? partsDBMale : partsDBFemale; }
    const rolePartInfo *GetResInfo(int partID, int index, bool bMale) const; // index from 1; null: there is none
    BodyPartParam GetRandomBodyParam(bool bMale) const;

private:
    std::array<rolePartRes, partCount> partsDBFemale;
    std::array<rolePartRes, partCount> partsDBMale;
};
