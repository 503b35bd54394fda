#pragma once
#include <QPointer>
#include <QQuickItem>
#include <array>

// A small stage that outlives scenes; on it stands who talks in a lesson.
class AvatarMgr
{
public:
    static constexpr int maxAvatars = 2;

    static void GetCharAvatarScene(); // makes it, or shows it again
    static QQuickItem *SetAvartarChar(int type, int idx); // null when there is no such place
    static void ClearAvatars();

private:
    static QQuickItem *CreateCharacterAvatar(int type, QQuickItem *place);

    inline static QPointer<QQuickItem> CharAvatarSceneGO;
    inline static std::array<QPointer<QQuickItem>, maxAvatars> CharAvatarGOs;
};
