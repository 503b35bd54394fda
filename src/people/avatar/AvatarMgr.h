#pragma once
#include <QPointer>
#include <QQuickItem>
#include <array>

struct PeopleConfig;

// A small stage that outlives scenes; on it stands who talks in a lesson.
class AvatarMgr
{
public:
    static constexpr int maxAvatars = 2;

    static void GetCharAvatarScene(); // makes it, or shows it again
    // Somebody by the id of their record; null when there is no such place.
    static QQuickItem *SetAvartarChar(int type, int idx, int expression = 0, int feedback = -1);
    static void ClearAvatars();
    // The figure that somebody has in scenes, by the name of its template, in their look.
    static QQuickItem *CreateCharacter(const PeopleConfig &person, QQuickItem *parent);

private:
    static QQuickItem *CreateCharacterAvatar(int type, QQuickItem *place);

    inline static QPointer<QQuickItem> CharAvatarSceneGO;
    inline static std::array<QPointer<QQuickItem>, maxAvatars> CharAvatarGOs;
};
