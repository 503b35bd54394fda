#include "roleImageTesselNew.h"
#include "design/GameDesignHolder.h"
#include "design/configs/BodyParts.h"
#include "shell/Game.h"

PersonLook PersonLook::Of(const PeopleConfig &person)
{
    return {person.bodyParam, person.gender, person.id};
}

void roleImageTesselNew::onStart()
{
    if (!pictures().isEmpty())
        return;
    if (bodyParam.isEmpty())
        InitRandomImage(true);
    else
        drawLook(rolePartsNew::LookOf({bodyParam.begin(), bodyParam.end()}), bMale);
}

void roleImageTesselNew::SetBodyParts(const rolePartsNew::BodyPartParam &param, int gender, const QString &,
                                      int characterId)
{
    if (characterId == GameIds::childhoodFriend)
        drawWhole("createRolePart/fullBody/maid_fullbody");
    else
        drawLook(param, gender == 0);
}

void roleImageTesselNew::SetEmotion(int emotion)
{
    drawEmotion(emotion);
}

void roleImageTesselNew::InitRandomImage(bool bMale)
{
    drawLook(rolePartsNew::GetRandomBodyParam(bMale, false), bMale);
}

void roleImageTesselNew::setPerson(const PersonLook &person)
{
    m_person = person;
    if (person.look.body == 0 && person.id == 0)
        return; // the screen has nobody to show yet
    SetBodyParts(person.look, person.gender, {}, person.id);
    setEmotion(m_emotion);
}

void roleImageTesselNew::setPeopleId(int id)
{
    const PeopleConfig *person = Game::GDHolder() ? Game::GDHolder()->GetPeopleConfig(id) : nullptr;
    if (person)
        setPerson(PersonLook::Of(*person));
}

void roleImageTesselNew::setEmotion(int emotion)
{
    m_emotion = emotion;
    if (hasLook())
        SetEmotion(emotion);
}

int roleImageTesselNew::ConvertMood2Expression(int mood)
{
    constexpr int plain = 0, angry = 2, satisfied = 4;
    return mood == 0 ? angry : mood == 3 ? satisfied : plain;
}

#include "moc_roleImageTesselNew.cpp"
