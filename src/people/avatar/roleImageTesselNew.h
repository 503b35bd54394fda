#pragma once
#include "LookPicture.h"

// Whom a screen shows; layouts pass it on: RoleImage { person: view.role }.
struct PeopleConfig;

struct PersonLook {
    Q_GADGET
public:
    rolePartsNew::BodyPartParam look;
    int gender = 0; // 0 male
    int id = 0; // one person has a picture of her own

    static PersonLook Of(const PeopleConfig &person);
};

// A person on a screen. Without any look it shows somebody random.
class roleImageTesselNew : public LookPicture
{
    Q_OBJECT
    QML_NAMED_ELEMENT(RoleImage)
    Q_PROPERTY(PersonLook person READ person WRITE setPerson)
    Q_PROPERTY(int peopleId READ peopleId WRITE setPeopleId) // somebody of the design tables
    Q_PROPERTY(int emotion READ emotion WRITE setEmotion)
    // A look that a layout states, by EBodyPart, for when nobody is set.
    Q_PROPERTY(QList<int> bodyParam MEMBER bodyParam)
    Q_PROPERTY(bool bMale MEMBER bMale)
public:
    void SetBodyParts(const rolePartsNew::BodyPartParam &param, int gender, const QString &name = {},
                      int characterId = 0);
    Q_INVOKABLE void SetEmotion(int emotion);
    Q_INVOKABLE void InitRandomImage(bool bMale);
    static int ConvertMood2Expression(int mood);

protected:
    void onStart() override;

private:
    PersonLook person() const { return m_person; }
    int peopleId() const { return m_person.id; }
    int emotion() const { return m_emotion; }
    void setPerson(const PersonLook &person);
    void setPeopleId(int id);
    void setEmotion(int emotion);

    QList<int> bodyParam;
    bool bMale = true;
    PersonLook m_person;
    int m_emotion = 0; // that the layout wants, whoever is shown
};
